namespace ContentBuilder.Places;

/// <summary>All words that a place can use. Whoever needs another writes a painter and adds its word here.</summary>
internal static class Words
{
    /// <summary>They lie across the picture, and their numbers are their own.</summary>
    private static readonly Dictionary<string, Action<Easel, Phrase>> Lands = new()
    {
        ["hills"] = Relief.Hills,
        ["peaks"] = Relief.Peaks,
        ["forest"] = Relief.Forest,
        ["sea"] = Relief.Sea,
        ["cloud"] = Relief.Cloud,
        ["mist"] = Relief.Mist,
        ["shade"] = Relief.Shade,
        ["shine"] = Relief.Shine,
        ["mound"] = Relief.Mound,
        ["grass"] = Floors.Grass,
        ["clearing"] = Floors.Clearing,
        ["paving"] = Floors.Paving,
        ["wall"] = Indoors.Wall,
        ["window"] = Indoors.Window,
        ["shaft"] = Indoors.Shaft,
        ["beams"] = Indoors.Beams,
        ["rug"] = Indoors.Rug,
        ["stage"] = Floors.Stage,
        ["stands"] = Indoors.Stands,
        ["town"] = Indoors.Town,
        ["path"] = Floors.Path,
        ["track"] = Floors.Track,
        ["rails"] = Floors.Rails,
        ["tiles"] = Floors.Tiles,
        ["trunks"] = Relief.Trunks,
        ["canopy"] = Relief.Canopy,
        ["pool"] = Relief.Lamplight,
        ["vault"] = Relief.Vault,
        ["bay"] = Country.Bay,
        ["isle"] = Country.Isle,
        ["land"] = Country.Ground,
        ["field"] = Country.Field,
        ["cliff"] = Country.Cliff,
        ["river"] = Country.River,
        ["lake"] = Country.Lake,
        ["road"] = Road.Paint,
    };

    /// <summary>They stand at X Y SIZE, and "flip" turns them round.</summary>
    private static readonly Dictionary<string, Thing> Things = new()
    {
        ["oak"] = new(Trees.Oak, 66, 170),
        ["birch"] = new(Trees.Birch, 44, 180),
        ["poplar"] = new(Trees.Poplar, 30, 190),
        ["willow"] = new(Trees.Willow, 74, 165),
        ["blossom"] = new(Trees.Blossom, 66, 160),
        ["pine"] = new(Trees.Pine, 52, 185),
        ["palm"] = new(Trees.Palm, 70, 210),
        ["bare"] = new(Trees.Bare, 60, 170),
        ["mushroom"] = new(Trees.Mushroom, 70, 156),
        ["bush"] = new(Plants.Bush, 50, 54),
        ["tuft"] = new(Plants.Tuft, 18, 26),
        ["fern"] = new(Plants.Fern, 44, 50),
        ["flowers"] = new(Plants.Flowers, 26, 32),
        ["clover"] = new(Plants.Clover, 40, 100),
        ["glowcap"] = new(Plants.Glowcap, 34, 48),
        ["crystal"] = new(Plants.Crystal, 44, 104),
        ["boulder"] = new(Rocks.Boulder, 42, 50),
        ["rocks"] = new(Rocks.Pile, 62, 66),
        ["pillar"] = new(Rocks.Pillar, 70, 190),
        ["arch"] = new(Rocks.Arch, 108, 156),
        ["lamp"] = new(Works.Lamp, 18, 126),
        ["thing"] = new(Works.Thing, 40, 70),
        ["fence"] = new(Works.Fence, 66, 48),
        ["sign"] = new(Works.Sign, 40, 76),
        ["barrels"] = new(Works.Barrels, 50, 50),
        ["crates"] = new(Works.Crates, 50, 84),
        ["banner"] = new(Works.Banner, 30, 172),
        ["cart"] = new(Works.Cart, 50, 80),
        ["pot"] = new(Works.Pot, 84, 150),
        ["cogs"] = new(Works.Cogs, 76, 124),
        ["tent"] = new(Works.Tent, 88, 130),
        ["boat"] = new(Works.Boat, 84, 158),
        ["bollards"] = new(Works.Bollards, 74, 60),
        ["candles"] = new(Furniture.Candles, 50, 70),
        ["kegs"] = new(Furniture.Kegs, 150, 200),
        ["bottles"] = new(Furniture.Bottles, 0, 80),
        ["goods"] = new(Furniture.Goods, 0, 80),
        ["notes"] = new(Furniture.Notes, 0, 220),
        ["books"] = new(Furniture.Books, 110, 520),
        ["hearth"] = new(Furniture.Hearth, 170, 620),
        ["hanging"] = new(Furniture.Hanging, 0, 60),
        ["chandelier"] = new(Furniture.Chandelier, 0, 90),
        ["drape"] = new(Furniture.Drape, 0, 0),
        ["column"] = new(Furniture.Column, 74, 720),
        ["potted"] = new(Furniture.Potted, 90, 200),
        ["furnace"] = new(Furniture.Furnace, 180, 760),
        ["anvil"] = new(Furniture.Anvil, 90, 170),
        ["chest"] = new(Furniture.Chest, 70, 110),
        ["globe"] = new(Furniture.Globe, 70, 210),
        ["ladder"] = new(Furniture.Ladder, 44, 540),
        ["cottage"] = new(Dwellings.Cottage, 90, 170),
        ["windmill"] = new(Dwellings.Windmill, 100, 300),
        ["watermill"] = new(Dwellings.Watermill, 130, 170),
        ["lighthouse"] = new(Dwellings.Lighthouse, 50, 322),
        ["headframe"] = new(Dwellings.Headframe, 76, 262),
        ["hollow"] = new(Dwellings.Hollow, 150, 340),
        ["tall"] = new(Dwellings.Tall, 84, 220),
        ["chimney"] = new(Dwellings.Chimney, 48, 190),
        ["dormer"] = new(Dwellings.Dormer, 74, 164),
        ["igloo"] = new(Dwellings.Igloo, 84, 100),
        ["castle"] = new(Dwellings.Castle, 150, 320),
        ["tower"] = new(Dwellings.Tower, 70, 400),
        ["market"] = new(Dwellings.Market, 120, 160),
        ["mothtent"] = new(Dwellings.MothTent, 118, 200),
        ["quarry"] = new(Lairs.Quarry, 150, 290),
        ["theatre"] = new(Lairs.Theatre, 150, 230),
        ["clockgate"] = new(Lairs.Clockgate, 170, 240),
        ["wreck"] = new(Lairs.Wreck, 170, 250),
        ["yawn"] = new(Lairs.Yawn, 170, 250),
        ["nightcap"] = new(Lairs.Nightcap, 130, 300),
        ["balloon"] = new(Dwellings.Balloon, 64, 178),
        ["lantern"] = new(Dwellings.Lantern, 60, 420),
        ["figure"] = new(Actors.Figure, 50, 220),
        ["glim"] = new(Actors.Glim, 0, 100),
        ["wheel"] = new(Actors.Wheel, 0, 100),
        ["sheep"] = new(Actors.Sheep, 0, 80),
    };

    /// <summary>Paints lines in their order; things that stand between two lands cover each other by their distance.</summary>
    public static void Paint(Easel e, IEnumerable<Phrase> phrases)
    {
        var standing = new List<(float Y, Action Draw)>();
        foreach (var p in phrases)
        {
            e.Reseed(p.Seed);
            if (Lands.TryGetValue(p.Word, out var land))
            {
                Flush(standing);
                land(e, p);
            }
            else if (p.Word == "many") Many(e, p, standing);
            else if (p.Word == "grove") Grove(e, p, standing);
            else if (Things.TryGetValue(p.Word, out var thing)) One(e, p, thing, standing);
            else throw p.Wrong($"no word '{p.Word}'; there are {string.Join(", ", Lands.Keys.Concat(Things.Keys).Append("many").Append("grove").Order(StringComparer.Ordinal))}");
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
        string[] kinds = [.. p.Flags.Where(Things.ContainsKey)];
        if (kinds.Length == 0) throw p.Wrong($"'{p.Word}' needs one thing that stands, such as oak");
        string kind = kinds[e.Random.Next(kinds.Length)], color = p.Colors.Count > 0 ? p.Colors[e.Random.Next(p.Colors.Count)] : "";
        return (new Phrase("", 0, $"{kind} {color} {string.Join(' ', p.Flags.Where(flag => !Things.ContainsKey(flag)))}"), Things[kind]);
    }
}
