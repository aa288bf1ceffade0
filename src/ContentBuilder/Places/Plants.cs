using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>What grows to the knee, with its foot at (0, 0).</summary>
internal static class Plants
{
    public static void Bush(Easel e, Phrase p)
    {
        var t = p.Color("#4FB94A");
        Puffs.Draw(e.Canvas, t, 2.2f, true, e.Random.Next(999), (-34, -12, 17), (38, -13, 16), (-12, -16, 20), (16, -18, 20), (-20, -32, 18), (20, -34, 18), (0, -40, 17));
        if (!p.Has("flowers")) return;
        foreach (var (x, y, i) in new[] { (-28f, -20f, 0), (6f, -36f, 1), (30f, -18f, 0), (-2f, -12f, 1) }) e.Canvas.Flower(x, y, 8, i == 0 ? Palette.Snow : Tone.Of("#FF8FB8"));
    }

    public static void Tuft(Easel e, Phrase p) => Blades(e, p.Color("#5DBB45"), 7, 30, 26);

    public static void Fern(Easel e, Phrase p)
    {
        var t = p.Color("#3FAE72");
        foreach (float turn in new[] { -70f, 70f, -42f, 44f, -14f, 18f })
            e.Canvas.At(0, 0, 1, () => e.Canvas.Toy(Shape.Svg("M0,2 C-14,-10 -8,-16 -14,-22 C-8,-26 -12,-34 -10,-38 C-4,-40 -8,-50 0,-62 C8,-50 4,-40 10,-38 C12,-34 8,-26 14,-22 C8,-16 14,-10 0,2Z"), t, 1.8f, 5), turn);
    }

    public static void Flowers(Easel e, Phrase p)
    {
        Blades(e, Tone.Of("#5DBB45"), 4, 18, 22);
        var t = p.Color("#FF8FB8");
        for (int i = 0; i < 4; i++)
        {
            float x = -22 + i * 15 + e.Luck(-4, 4), y = -12 - e.Luck(0, 18);
            e.Canvas.Line($"M{x * .8f},0 L{x},{y}", Tone.Of("#3E9A48").Base, 2.2f);
            e.Canvas.Flower(x, y, 8, i % 3 == 0 ? Palette.Snow : t);
        }
    }

    /// <summary>The meadow's own: a clover as high as a child.</summary>
    public static void Clover(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#4CC052");
        c.Line("M0,2 C-8,-24 6,-40 0,-62", t.Line, 10);
        c.Line("M0,2 C-8,-24 6,-40 0,-62", t.Base, 5);
        for (int i = 0; i < 4; i++)
            c.At(0, -66, 1, () =>
            {
                c.Toy(Shape.Svg("M0,0 C-10,-8 -28,-18 -22,-34 C-18,-44 -4,-42 0,-32 C4,-42 18,-44 22,-34 C28,-18 10,-8 0,0Z"), t, 2.4f, 8);
                c.Line("M0,-6 L0,-24 M-13,-24 Q0,-14 13,-24", t.Light.Fade(.9f), 2.6f);
            }, 45 + i * 90);
    }

    public static void Glowcap(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#4ED8D0");
        foreach (var (x, s) in new[] { (-18f, .7f), (16f, .8f), (0f, 1.1f) })
            c.At(x, 0, s, () =>
            {
                c.Toy(Shape.Svg("M-6,-20 C-7,-8 -9,0 -7,2 C-2,4 4,4 8,2 C9,-2 7,-10 6,-20Z"), Tone.Of("#E8E0FF"), 2, 4);
                c.Toy(Shape.Svg("M-22,-16 C-24,-36 -10,-44 0,-44 C12,-44 25,-36 22,-16 C12,-10 -12,-10 -22,-16Z"), t, 2.4f, 8, .4f);
            });
        e.Lamp(0, -24, 60, 2, p.Colors.Count > 0 ? p.Colors[0] : "#4ED8D0");
    }

    public static void Crystal(Easel e, Phrase p)
    {
        var c = e.Canvas;
        string color = p.Colors.Count > 0 ? p.Colors[0] : "#6CE0F0";
        var t = Tone.Of(color);
        foreach (var (x, high, wide, lean) in new[] { (-18f, 62f, 11f, -26f), (20f, 54f, 11f, 28f), (-7f, 88f, 13f, -9f), (10f, 104f, 15f, 7f), (0f, 44f, 12f, 0f) })
            c.At(x, 0, 1, () =>
            {
                using var shard = Shape.Round(2.5f, (0, -high), (wide, -high + wide * 1.5f), (wide * .86f, 4), (-wide * .86f, 4), (-wide, -high + wide * 1.5f));
                c.Toy(shard, t, 2.4f, 5);
                c.Flat(Shape.Round(1, (0, -high + 2), (-1, -high + wide * 1.6f), (-1, 3), (-wide * .8f, 3), (-wide * .95f, -high + wide * 1.5f)), Ink.Mix(t.Light, SKColors.White, .35f).Fade(.85f));
                c.Flat(Shape.Round(1, (wide, -high + wide * 1.5f), (wide * .86f, 3), (wide * .3f, 3), (wide * .3f, -high + wide * 1.7f)), t.Deep.Fade(.45f));
            }, lean);
        e.Lamp(0, -50, 90, 4, color);
    }

    public static void Blades(Easel e, Tone t, int count, float high, float half)
    {
        for (int i = 0; i < count; i++)
        {
            float k = count == 1 ? 0 : i / (count - 1f) * 2 - 1, x = k * half * .5f, tip = k * half * 1.3f + e.Luck(-4, 4), y = -high * (1 - .4f * k * k) * e.Luck(.8f, 1.1f);
            using var blade = Shape.Svg($"M{x - 4},2 Q{x - 3},{y * .5f} {tip},{y} Q{x + 5},{y * .5f} {x + 4},2Z");
            e.Canvas.Toy(blade, i % 2 == 0 ? t : t with { Light = t.Base, Base = t.Shade }, 1.4f, 3);
        }
    }
}
