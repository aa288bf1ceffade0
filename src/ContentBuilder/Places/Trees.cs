using ContentBuilder.Art;

namespace ContentBuilder.Places;

/// <summary>Trees by climate, about 170 units high, with the middle of their foot at (0, 0). No two of a kind are equal.</summary>
internal static class Trees
{
    private static readonly Tone Bark = Tone.Of("#A8703F"), Pale = Tone.Of("#E6DCCB");

    public static void Oak(Easel e, Phrase p)
    {
        var t = p.Color("#5DBE48");
        Trunk(e, Bark, 15, 70);
        float wide = e.Luck(.9f, 1.15f), high = e.Luck(.92f, 1.12f);
        Crown(e, t, wide, high, (-32, -88, 24), (32, -88, 24), (0, -122, 28), (-46, -72, 25), (46, -74, 24), (-18, -64, 25), (20, -65, 24), (-56, -102, 27), (56, -104, 26), (0, -94, 36), (-30, -134, 32), (32, -136, 30), (0, -156, 27));
        if (!p.Has("fruit")) return;
        foreach (var (x, y) in new[] { (-38f, -92f), (12f, -106f), (36f, -78f), (-8f, -68f), (-22f, -130f), (30f, -128f) }) e.Canvas.Toy(Shape.Oval(x * wide, y * high, 7.5f, 7.5f), Palette.Red, 2, 0, .8f);
    }

    public static void Birch(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#9ED65A");
        Trunk(e, Pale, 9, 118);
        foreach (float y in new[] { -16f, -34f, -58f, -80f }) c.Line($"M{-6},{y} l7,1 M{2},{y - 9} l5,-1", Tone.Of("#7A6676").Base, 3);
        Crown(e, t, e.Luck(.9f, 1.1f), e.Luck(.95f, 1.15f), (-26, -92, 19), (27, -98, 18), (4, -104, 22), (-32, -126, 21), (30, -134, 20), (-4, -142, 25), (14, -168, 19), (-12, -176, 17));
    }

    public static void Poplar(Easel e, Phrase p)
    {
        Trunk(e, Bark, 10, 50);
        Crown(e, p.Color("#3FA65A"), 1, e.Luck(.95f, 1.2f), (-12, -52, 20), (14, -58, 20), (0, -82, 27), (-8, -112, 25), (9, -136, 22), (-3, -160, 18), (2, -184, 12));
    }

    public static void Willow(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#8CC95A");
        Trunk(e, Bark, 15, 84);
        Crown(e, t with { Light = t.Base, Base = t.Shade }, 1, 1, (-44, -104, 28), (44, -104, 28), (0, -112, 36));
        for (int i = 0; i < 17; i++)
        {
            float x = -72 + i * 9, top = -132 + MathF.Abs(x) * .5f, low = -26 - e.Luck(0, 34) + MathF.Abs(x) * .1f;
            using var strand = Shape.Svg($"M{x * .72f - 6},{top} Q{x * 1.2f - 8},{(top + low) / 2} {x * 1.08f},{low} Q{x * 1.2f + 10},{(top + low) / 2} {x * .72f + 8},{top}Z");
            c.Toy(strand, i % 2 == 0 ? t : t with { Base = t.Shade }, 1.6f, 4);
        }
        Crown(e, t, 1, 1, (-36, -132, 27), (36, -134, 26), (0, -142, 33));
    }

    public static void Blossom(Easel e, Phrase p)
    {
        var t = p.Color("#FF9CC6");
        for (int i = 0; i < 9; i++) e.Canvas.Flat(Shape.Oval(e.Luck(-70, 80), e.Luck(-2, 14), 4, 2), t.Light);
        Trunk(e, Tone.Of("#8A5A56"), 13, 74);
        Crown(e, t, e.Luck(1, 1.15f), e.Luck(.85f, 1), (-52, -82, 24), (52, -84, 23), (-22, -74, 24), (24, -74, 24), (-36, -112, 30), (38, -114, 29), (0, -108, 34), (2, -142, 28));
    }

    public static void Pine(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#2F9A6A");
        Trunk(e, Bark, 10, 40);
        float tall = e.Luck(.9f, 1.2f);
        for (int i = 0; i < 4; i++)
        {
            float y = (-22 - i * 36) * tall, half = 52 - i * 11, top = y - (60 - i * 3) * tall;
            var edge = new System.Text.StringBuilder($"M0,{top} Q{half * .3f},{y - 24} {half},{y}");
            for (int k = 0; k < 5; k++)
            {
                float from = half - k * half * .4f, to = from - half * .4f;
                edge.Append($" Q{(from + to) / 2},{y + 12 - (k == 2 ? 0 : 3)} {to},{y + 2}");
            }
            edge.Append($" Q{-half * .3f},{y - 24} 0,{top}Z");
            using var tier = Shape.Svg(edge.ToString());
            c.Toy(tier, t, 2.4f, 11);
            c.Inside(tier, () =>
            {
                if (i < 3) Relief.Patch(c, 4, top + 46 * tall, half * .7f, 16, t.Deep, .6f);
                if (p.Has("snow")) c.Toy(Shape.Svg($"M0,{top - 6} C{half * .3f},{y - 30} {half * .6f},{y - 18} {half * .95f},{y - 3} Q{half * .7f},{y - 2} {half * .52f},{y - 13} Q{half * .3f},{y - 2} {half * .05f},{y - 15} Q{-half * .2f},{y + 1} {-half * .45f},{y - 12} Q{-half * .7f},{y + 1} {-half * 1.05f},{y - 1} C{-half * .6f},{y - 18} {-half * .3f},{y - 30} 0,{top - 6}Z"), Palette.Snow, 0, 5);
            });
        }
    }

    public static void Palm(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#4FBF55");
        c.Toy(Shape.Svg("M-9,2 C-2,-40 4,-80 22,-128 L34,-124 C20,-80 12,-40 11,2Z"), Tone.Of("#C08A54"), 2.6f, 6);
        for (int i = 1; i < 8; i++) c.Line($"M{-7 + i * 3.4f},{-i * 15} q9,4 17,0", Tone.Of("#C08A54").Deep.Fade(.6f), 2.4f);
        foreach (var (turn, size) in new[] { (-86f, .95f), (84f, .95f), (-52f, 1f), (54f, 1f), (118f, .7f), (-120f, .7f), (-16f, .9f), (22f, .92f) })
            c.At(28, -126, size, () =>
            {
                c.Toy(Shape.Svg("M0,0 C-16,-24 -20,-60 6,-92 C2,-84 10,-84 8,-76 C14,-76 12,-66 10,-62 C18,-58 14,-48 12,-44 C18,-38 12,-28 10,-24 C12,-14 6,-6 0,0Z"), t, 2.2f, 6);
                c.Line("M0,-2 C-8,-30 -8,-60 5,-86", t.Deep.Fade(.6f), 2);
            }, turn);
        foreach (var (x, y) in new[] { (20f, -118f), (34f, -114f) }) c.Toy(Shape.Oval(x, y, 8, 8), Tone.Of("#8A5636"), 2);
    }

    /// <summary>A bare tree; with the flag "lamps" somebody hung lights into it.</summary>
    public static void Bare(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#7C5C7E");
        string[] limbs = ["M0,4 C-4,-30 4,-56 -4,-92 C-8,-120 -30,-134 -40,-160", "M-3,-70 C14,-96 36,-104 48,-136", "M-6,-96 C6,-124 2,-146 10,-172", "M32,-112 C46,-116 58,-114 68,-124", "M-28,-138 C-44,-138 -52,-130 -66,-138", "M0,-44 C-18,-62 -34,-64 -48,-84"];
        float[] wide = [18, 11, 9, 6, 6, 9];
        for (int i = 0; i < limbs.Length; i++) c.Line(limbs[i], t.Line, wide[i] + 5);
        for (int i = 0; i < limbs.Length; i++) c.Line(limbs[i], t.Base, wide[i]);
        for (int i = 0; i < limbs.Length; i++) c.At(-wide[i] * .2f, 0, 1, () => c.Line(limbs[i], t.Light.Fade(.7f), wide[i] * .3f));
        if (!p.Has("lamps")) return;
        foreach (var (x, y, color) in new[] { (-40f, -128f, "#FF9A7A"), (46f, -106f, "#FFD02E"), (66f, -98f, "#8BEBFF"), (-62f, -112f, "#E7A8FF"), (6f, -136f, "#C6F25A"), (-46f, -58f, "#FFD02E") }) Lantern(e, x, y, color);
    }

    /// <summary>A paper lantern on a string.</summary>
    public static void Lantern(Easel e, float x, float y, string color)
    {
        var c = e.Canvas;
        c.Line($"M{x},{y - 22} L{x},{y - 8}", Palette.Ink, 1.8f);
        c.Toy(Shape.Oval(x, y, 9, 10), Tone.Of(color), 2, 0, .5f);
        e.Glow(x, y, 42, color, .8f);
    }

    /// <summary>A mushroom as large as a tree, lit from inside.</summary>
    public static void Mushroom(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#E0569A");
        c.Toy(Shape.Svg("M-14,-84 C-8,-50 -12,-20 -24,2 C-8,9 10,9 26,2 C12,-20 10,-50 16,-84Z"), Tone.Of("#F3E4E8"), 2.8f, 8);
        c.Toy(Shape.Svg("M-58,-78 C-40,-62 40,-62 60,-78 C40,-92 -40,-92 -58,-78Z"), Tone.Of("#FFD9C2"), 2.4f, 5);
        for (int i = -4; i < 5; i++) c.Line($"M{i * 12},{-69 - i * i * .3f} L{i * 5},-82", Tone.Of("#D69AA8").Base, 2);
        using var cap = Shape.Svg("M-70,-78 C-78,-128 -34,-156 2,-156 C40,-156 80,-126 70,-78 C40,-96 -40,-96 -70,-78Z");
        c.Toy(cap, t, 3, 18, .25f);
        c.Inside(cap, () => { foreach (var (x, y, r) in new[] { (-38f, -112f, 11f), (0f, -134f, 9f), (6f, -104f, 13f), (42f, -110f, 9f), (-14f, -90f, 6f) }) c.Toy(Shape.Oval(x, y, r, r * .85f), Palette.Cream, 0, 3); });
        e.Lamp(0, -74, 70, 4, "#FFC8A0");
    }

    private static void Trunk(Easel e, Tone t, float half, float high)
    {
        using var trunk = Shape.Svg($"M{-half * 1.7f},4 C{-half},{-high * .2f} {-half * .8f},{-high * .6f} {-half * .8f},{-high - 10} L{half * .8f},{-high - 10} C{half * .8f},{-high * .6f} {half},{-high * .2f} {half * 1.9f},5 C{half},1 {half * .5f},6 0,5 C{-half * .6f},4 {-half},2 {-half * 1.7f},4Z");
        e.Canvas.Toy(trunk, t, 2.4f, half * .8f);
        e.Canvas.Line($"M{half * .15f},{-high * .2f} L{half * .1f},{-high * .6f}", t.Deep.Fade(.5f), 2.4f);
    }

    private static void Crown(Easel e, Tone t, float wide, float high, params ReadOnlySpan<(float X, float Y, float R)> balls)
    {
        var list = new (float, float, float)[balls.Length];
        for (int i = 0; i < balls.Length; i++) list[i] = (balls[i].X * wide + e.Luck(-4, 4), balls[i].Y * high + e.Luck(-4, 4), balls[i].R * e.Luck(.92f, 1.12f));
        Puffs.Draw(e.Canvas, t, 2.2f, true, e.Random.Next(1000), list);
    }
}
