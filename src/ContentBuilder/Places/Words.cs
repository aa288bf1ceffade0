namespace ContentBuilder.Places;

/// <summary>Paints what the lines of a place say.</summary>
internal static class Words
{
    /// <summary>Paints lines in their order; things that stand between two lands cover each other by their distance.</summary>
    public static void Paint(Easel e, IEnumerable<Phrase> phrases)
    {
        var standing = new List<(float Y, Action Draw)>();
        foreach (var p in phrases)
        {
            e.Reseed(p.Seed);
            if (Vocabulary.Land(p.Word) is { } land)
            {
                Flush(standing);
                land(e, p);
            }
            else if (p.Word == "many") Many(e, p, standing);
            else if (p.Word == "grove") Grove(e, p, standing);
            else if (Vocabulary.Thing(p.Word) is { } thing) One(e, p, thing, standing);
            else throw p.Wrong($"no word '{p.Word}'; there are {string.Join(", ", Vocabulary.All.Append("many").Append("grove").Order(StringComparer.Ordinal))}");
        }
        Flush(standing);
    }

    private static void Flush(List<(float Y, Action Draw)> standing)
    {
        foreach (var (_, draw) in standing.OrderBy(static thing => thing.Y)) draw();
        standing.Clear();
    }

    private static void One(Easel e, Phrase p, Thing thing, List<(float Y, Action Draw)> standing)
    {
        float x = p.Number(0), y = p.Number(1), size = p.Number(2, 1);
        if (e.Land != null)
        {
            int stop = e.Land.Hidden(x - thing.Half * size * .8f, y - thing.High * size * .95f, x + thing.Half * size * .8f, y);
            if (stop > 0) throw p.Wrong($"this {p.Word} hides the road's stop {stop}: move it");
            e.Land.Take(x - thing.Half * size * .8f, y - thing.High * size * .8f, x + thing.Half * size * .8f, y + 6);
        }
        standing.Add((y, () => Stand(e, p, thing, x, y, size, p.Has("flip"), p.Seed)));
        // What reaches over an edge comes in again at the other one: two fields of a kind meet there.
        if (!p.Has("wraps")) return;
        foreach (float beside in new[] { x - e.Area.Width, x + e.Area.Width }) standing.Add((y, () => Stand(e, p, thing, beside, y, size, p.Has("flip"), p.Seed)));
    }

    private static void Stand(Easel e, Phrase p, Thing thing, float x, float y, float size, bool flip, int seed) => e.Stand(x, y, size, flip, seed, inner =>
    {
        if (!p.Has("afloat") && thing.Half > 0) Relief.Patch(inner.Canvas, thing.Half * .35f, 2, thing.Half * 1.15f, thing.Half * .26f, Art.Palette.Ink, .42f);
        thing.Paint(inner, p);
    });

    /// <summary>many COUNT X1 X2 Y1 Y2 SIZE1 SIZE2 WORD [WORD ...] [#COLOR ...]: a loose crowd, larger towards Y2.</summary>
    private static void Many(Easel e, Phrase p, List<(float Y, Action Draw)> standing)
    {
        if (p.Numbers.Count < 7) throw p.Wrong("expected: many COUNT X1 X2 Y1 Y2 SIZE1 SIZE2 WORD");
        for (int i = 0; i < p.Number(0); i++)
        {
            float deep = e.Luck(0, 1), x = p.Number(1) + (p.Number(2) - p.Number(1)) * (i + e.Luck(.1f, .9f)) / p.Number(0);
            Scatter(e, p, x, p.Number(3) + (p.Number(4) - p.Number(3)) * deep, p.Number(5) + (p.Number(6) - p.Number(5)) * deep, standing);
        }
    }

    /// <summary>grove COUNT X Y RX RY SIZE WORD [WORD ...] [#COLOR ...]: on a map, dense in the middle; it leaves road, water and landmarks free.</summary>
    private static void Grove(Easel e, Phrase p, List<(float Y, Action Draw)> standing)
    {
        if (e.Land == null || p.Numbers.Count < 6) throw p.Wrong("expected, after a land: grove COUNT X Y RX RY SIZE WORD");
        int placed = 0;
        for (int i = 0; i < p.Number(0) * 12 && placed < p.Number(0); i++)
        {
            float a = e.Luck(0, MathF.Tau), far = MathF.Pow(e.Luck(0, 1), .62f);
            float x = p.Number(1) + MathF.Cos(a) * far * p.Number(3), y = p.Number(2) + MathF.Sin(a) * far * p.Number(4);
            float size = p.Number(5) * e.Land.Scale(y) * e.Luck(.82f, 1.1f) * (1.1f - far * .3f);
            var thing = Pick(e, p);
            float half = thing.Thing.Half * size, high = thing.Thing.High * size;
            if (y > e.Area.Bottom + high || !e.Land.IsFree(x - half * .75f, y - high * .8f, x + half * .75f, y + 4) || !e.Land.IsDry(x, y)) continue;
            e.Land.Take(x - half * .42f, y - high * .12f, x + half * .42f, y + 4);
            placed++;
            Add(e, thing, x, y, size, standing);
        }
    }

    private static void Scatter(Easel e, Phrase p, float x, float y, float size, List<(float Y, Action Draw)> standing) => Add(e, Pick(e, p), x, y, size * e.Luck(.88f, 1.12f), standing);

    private static void Add(Easel e, (Phrase Phrase, Thing Thing) one, float x, float y, float size, List<(float Y, Action Draw)> standing)
    {
        bool flip = e.Random.Next(2) == 0;
        int seed = e.Random.Next(9999);
        standing.Add((y, () => Stand(e, one.Phrase, one.Thing, x, y, size, flip, seed)));
    }

    private static (Phrase Phrase, Thing Thing) Pick(Easel e, Phrase p)
    {
        string[] kinds = [.. p.Flags.Where(static flag => Vocabulary.Thing(flag) != null)];
        if (kinds.Length == 0) throw p.Wrong($"'{p.Word}' needs one thing that stands, such as oak");
        string kind = kinds[e.Random.Next(kinds.Length)], color = p.Colors.Count > 0 ? p.Colors[e.Random.Next(p.Colors.Count)] : "";
        return (new Phrase("", 0, $"{kind} {color} {string.Join(' ', p.Flags.Where(static flag => Vocabulary.Thing(flag) == null))}"), Vocabulary.Thing(kind)!);
    }
}
