using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Eyes and mouths of monsters round (0, 0), turned a little to the right.</summary>
internal static class Features
{
    private static readonly SKColor Throat = SKColor.Parse("#6A1F3E");
    private static readonly SKColor Tongue = SKColor.Parse("#FF7A8E");

    public static void Eyes(SKCanvas c, Gaze gaze, Tone iris, Tone skin, string look)
    {
        var blush = SKColor.Parse("#FF6A8A").Fade(.5f);
        c.Flat(Shape.Oval(-33, 15, 7.5f, 4.8f), blush, 2);
        c.Flat(Shape.Oval(35, 15, 7, 4.8f), blush, 2);
        switch (look)
        {
            case "hurt": c.Line("M-30,-10 L-11,0 L-30,10 M32,-10 L13,0 L32,10", skin.Line, 6); return;
            case "happy": c.Line("M-30,5 C-25,-9 -10,-9 -5,5 M8,5 C13,-9 26,-9 31,5", skin.Line, 5.6f); return;
            case "closed": c.Line("M-30,0 C-25,9 -10,9 -5,0 M8,0 C13,9 26,9 31,0", skin.Line, 5.4f); return;
        }

        if (gaze == Gaze.Bead)
        {
            foreach (float x in new[] { -16f, 19f })
            {
                c.Flat(Shape.Oval(x, 0, 7, 9), Ink.Mix(iris.Line, Palette.Ink, .6f));
                c.Flat(Shape.Oval(x - 2, -3, 2.4f, 2.8f), SKColors.White);
            }

            return;
        }

        if (gaze == Gaze.Glow)
        {
            foreach (float x in new[] { -17f, 19f })
            {
                c.Flat(Shape.Oval(x, 0, 13.5f, 11), skin.Line);
                c.Halo(x, 1, 24, iris.Base, .8f);
                c.Toy(Shape.Oval(x, 1, 8.6f, 7.4f), iris, 0, 0, .9f);
            }

            return;
        }

        Heroes.Face.Ball(c, -17, 0, 12.5f, 14.5f, iris, skin.Line, false);
        Heroes.Face.Ball(c, 20, 0, 11.2f, 14, iris, skin.Line, true);
        if (gaze == Gaze.Angry)
        {
            Lid(c, -17, 12.5f, "M-34,-18 L-2,-18 L-2,-4 L-34,-14Z", skin);
            Lid(c, 20, 11.2f, "M5,-18 L36,-18 L36,-14 L5,-4Z", skin);
            c.Line("M-33,-16 L-6,-7 M9,-7 L35,-16", skin.Line, 6.4f);
        }
        else if (gaze == Gaze.Sleepy)
        {
            Lid(c, -17, 12.5f, "M-34,-18 L0,-18 L0,1 L-34,1Z", skin);
            Lid(c, 20, 11.2f, "M5,-18 L36,-18 L36,1 L5,1Z", skin);
            c.Line("M-30,1 L-4,1 M8,1 L32,1", skin.Line, 4.6f);
        }
        else c.Line("M-31,-3 C-30,-14 -13,-19 -6,-10 M10,-10 C16,-19 31,-14 33,-3", skin.Line, 4.2f);
    }

    private static void Lid(SKCanvas c, float x, float w, string cover, Tone skin)
    {
        using var socket = Shape.Oval(x, 0, w + 1, 15.5f);
        c.Inside(socket, () => c.Flat(Shape.Svg(cover), skin.Shade));
    }

    public static void Mouth(SKCanvas c, Jaw jaw, Tone skin, string look)
    {
        if (jaw is Jaw.Beak or Jaw.Bill)
        {
            Beak(c, jaw == Jaw.Bill, look is "open" or "yawn");
            return;
        }

        switch (look)
        {
            case "open":
                Hole(c, "M-15,14 C-5,18 11,18 20,14 C21,31 11,37 2,37 C-7,37 -16,30 -15,14Z", skin, jaw is not (Jaw.Small or Jaw.Wave or Jaw.Smile or Jaw.Buck));
                return;
            case "yawn":
                Hole(c, "M3,12 C15,12 17,24 15,30 C13,38 -8,38 -10,30 C-12,24 -9,12 3,12Z", skin, false);
                return;
            case "hurt": c.Line("M-12,26 C-8,18 -4,18 0,23 C4,28 8,28 14,20", skin.Line, 4.6f); return;
        }

        switch (jaw)
        {
            case Jaw.Fang:
                Hole(c, "M-14,15 C-4,19 10,19 19,15 C19,28 10,33 2,33 C-6,33 -14,27 -14,15Z", skin, true);
                break;
            case Jaw.Grin:
                c.Line("M-13,16 C-6,26 11,26 19,15", skin.Line, 4.4f);
                c.Toy(Shape.Round(1.5f, (5, 20), (13, 18), (11, 27)), Palette.Snow with { Line = skin.Line }, 1.6f);
                break;
            case Jaw.Frown: c.Line("M-12,25 C-6,16 10,16 16,24", skin.Line, 4.6f); break;
            case Jaw.Buck:
                c.Line("M-9,17 C-4,22 10,22 15,17", skin.Line, 4);
                c.Toy(Shape.Box(-4, 20, 8, 11, 2), Palette.Snow with { Line = skin.Line }, 1.8f);
                c.Toy(Shape.Box(4.6f, 20, 7, 10.4f, 2), Palette.Snow with { Line = skin.Line }, 1.8f);
                break;
            case Jaw.Small: c.Flat(Shape.Oval(2, 20, 4.4f, 5), Throat); break;
            case Jaw.Wave: c.Line("M-10,20 C-6,25 -2,25 2,20 C6,25 10,25 14,20", skin.Line, 4); break;
            case Jaw.Smile:
                Hole(c, "M-7,21 C-3,23 0,21 2,19 C4,21 7,23 11,21 C11,36 -7,36 -7,21Z", skin, false);
                c.Line("M-11,18 C-7,24 -1,23 2,18 C5,23 11,24 15,18", skin.Line, 3.2f);
                break;
            case Jaw.Slot:
                using (var slot = Shape.Round(5, (-22, 16), (27, 16), (21, 34), (-15, 34)))
                {
                    c.Flat(slot, skin.Line);
                    c.Inside(slot, () =>
                    {
                        foreach (float x in new[] { -13f, 1f, 15f }) c.Toy(Shape.Box(x - 5, 12, 12, 11, 3), Palette.Cream, 1);
                    });
                }

                break;
        }
    }

    /// <summary>Pointed, or broad like that of a goose.</summary>
    private static void Beak(SKCanvas c, bool isBroad, bool isOpen)
    {
        var horn = Tone.Of("#FFA52E");
        float wide = isBroad ? 19 : 8, gape = isOpen ? 9 : 0;
        c.Toy(Shape.Oval(3, 22 + (gape / 2), wide, 7 + (gape / 2) + (isBroad ? 3 : 0)), horn with { Base = horn.Shade }, 2.2f, 3);
        if (isOpen) c.Flat(Shape.Oval(3, 26, wide - 3, 7), Throat);
        c.Toy(Shape.Svg(isBroad ? "M3,8 C12,8 14,14 26,17 C32,28 -26,28 -20,17 C-8,14 -6,8 3,8Z" : "M3,8 C10,8 14,13 14,16 C11,21 6,25 3,27 C0,25 -5,21 -8,16 C-8,13 -4,8 3,8Z"), horn, 2.2f, 3, .6f);
    }

    private static void Hole(SKCanvas c, string outline, Tone skin, bool hasFangs)
    {
        using var mouth = Shape.Svg(outline);
        c.Flat(mouth, Throat);
        c.Inside(mouth, () =>
        {
            c.Flat(Shape.Oval(3, 36, 11, 7), Tongue);
            if (!hasFangs) return;
            c.Flat(Shape.Round(1.5f, (-12, 13), (-3, 13), (-7, 24)), SKColors.White);
            c.Flat(Shape.Round(1.5f, (8, 13), (17, 13), (13, 24)), SKColors.White);
        });
        c.Rim(mouth, skin.Line, 2.8f);
    }
}
