using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>
/// Faces in head units: (0, 0) is the middle of the head, the skull's radius about 46, eyes at y = 11, chin near y = 44. They are turned a
/// little to the right, so the right eye is the far and narrower one.
/// </summary>
internal static class Face
{
    private const float EyeY = 11;
    private static readonly SKColor Inside = SKColor.Parse("#7A2438");
    private static readonly SKColor Tongue = SKColor.Parse("#FF7A86");

    public static SKPath Outline(Skull skull) => Shape.Svg(skull switch
    {
        Skull.Soft => "M-45,4 C-46,-32 -24,-50 2,-50 C30,-50 47,-32 47,2 C50,28 32,45 5,45 C-24,45 -49,30 -45,4Z",
        Skull.Heart => "M-44,-2 C-44,-34 -24,-50 2,-50 C30,-50 46,-32 46,-4 C46,18 34,35 17,45 C11,48 3,48 -3,45 C-27,35 -44,21 -44,-2Z",
        Skull.Square => "M-44,0 C-44,-34 -24,-50 2,-50 C30,-50 46,-32 46,-2 C47,16 45,30 38,38 C28,47 -10,48 -24,43 C-40,36 -44,18 -44,0Z",
        Skull.Long => "M-42,0 C-42,-34 -24,-50 2,-50 C28,-50 44,-32 44,-2 C44,24 30,51 7,51 C-18,51 -42,28 -42,0Z",
        Skull.Tin => "M-42,-20 C-42,-42 -26,-50 2,-50 C30,-50 45,-42 45,-20 L47,18 C47,36 36,46 6,46 C-26,46 -45,36 -45,18Z",
        Skull.Broad => "M-50,4 C-50,-34 -26,-50 2,-50 C32,-50 51,-32 51,2 C53,30 34,46 5,46 C-26,46 -52,32 -50,4Z",
        _ => "M-44,0 C-44,-34 -24,-50 2,-50 C30,-50 46,-32 46,-2 C46,22 32,43 6,44 C-20,44 -44,26 -44,0Z",
    });

    /// <summary>Head without hair: ear, skull, blush, nose, and the shadow that the hair throws on the forehead.</summary>
    public static void Skin(SKCanvas c, Hero h)
    {
        if (h.Skull == Skull.Tin)
        {
            TinSkin(c, h);
            return;
        }

        var skin = Tone.Skin(h.Skin);
        if (h.Elf)
        {
            c.Toy(Shape.Svg("M-36,-4 C-54,-18 -74,-22 -84,-18 C-78,0 -60,18 -38,20Z"), skin, 2.6f);
            c.Line("M-44,6 C-54,-4 -64,-10 -72,-12", skin.Deep.Fade(.6f), 2.6f);
        }
        else
        {
            c.Toy(Shape.Oval(-43, 12, 9.5f, 11.5f), skin, 2.6f);
            c.Line("M-46,8 C-50,12 -47,18 -43,17", skin.Deep.Fade(.6f), 2.6f);
        }

        using var skull = Outline(h.Skull);
        c.Toy(skull, skin, 2.8f, 11);
        c.Inside(skull, () =>
        {
            // The hair's soft shadow makes a face look solid.
            if (HairData.Front(h.Cut) is { } front) c.At(1, 6, 1, () => c.Flat(front, skin.Deep.Fade(.42f), 2.2f));
            var blush = Ink.Mix(skin.Base, SKColor.Parse("#FF5A6E"), .6f).Fade(.62f);
            c.Flat(Shape.Oval(-28, 28, 9.5f, 6), blush, 2.8f);
            c.Flat(Shape.Oval(36, 27, 6.5f, 5.5f), blush, 2.6f);
            c.Line("M-32,27 L-30,24 M-27,28.5 L-25,25.5 M34,27 L36,24", skin.Deep.Fade(.55f), 1.6f);
        });
        if (h.Freckles)
            foreach (var (x, y) in new[] { (-29f, 20f), (-23f, 23f), (-18f, 19.5f), (31f, 20f), (36f, 22.5f), (-34f, 23f) })
                c.Flat(Shape.Oval(x, y, 1.4f, 1.4f), skin.Deep.Fade(.8f));
        if (h.Skull == Skull.Long || h.Beard != Beard.None) c.Toy(Shape.Oval(13, 20, 6.5f, 5.5f), skin, 2.2f, 3);
        else c.Line("M9.5,22.5 C11.5,24.5 14,24 15,22", skin.Deep, 2.6f);
    }

    private static void TinSkin(SKCanvas c, Hero h)
    {
        var tin = Tone.Of(h.Skin);
        c.Toy(Shape.Box(-56, 0, 16, 22, 5), Palette.Gold, 2.6f);
        using var head = Outline(h.Skull);
        c.Toy(head, tin, 3, 12, .35f);
        c.Inside(head, () =>
        {
            c.Line("M-48,-14 C-20,-22 26,-22 50,-14", tin.Line, 8);
            c.Line("M-48,-14 C-20,-22 26,-22 50,-14", tin.Light, 4);
            c.Flat(Shape.Oval(-29, 28, 9, 6), Palette.Red.Light.Fade(.6f), 2.4f);
            c.Flat(Shape.Oval(38, 27, 6, 5), Palette.Red.Light.Fade(.6f), 2.4f);
        });
        foreach (var (x, y) in new[] { (-36f, 34f), (37f, 33f), (-38f, -28f), (39f, -28f) }) c.Toy(Shape.Oval(x, y, 3, 3), Palette.Gold, 1.4f);
    }

    /// <summary>Both eyes: "eyes" at rest, "half", "closed", "happy", "hurt" or "wink".</summary>
    public static void Eyes(SKCanvas c, Hero h, string look)
    {
        var lash = Tone.Of(h.Hair).Line;
        if (Tone.Of(h.Hair).Base.Luminance() > .75f) lash = Ink.Mix(lash, Palette.Ink, .45f);
        switch (look)
        {
            case "closed":
                c.Line("M-27,11 C-21,18 -8,18 -2,11 M17,11 C21,17 31,17 36,11", lash, 4);
                if (h.Lashes) c.Line("M-25,14 L-30,17 M34,14 L39,16", lash, 2.6f);
                return;
            case "happy":
                c.Line("M-27,15 C-22,3 -7,3 -2,14 M16,14 C20,3 32,3 37,14", lash, 4.4f);
                return;
            case "hurt":
                c.Line("M-26,4 L-8,11 L-26,18 M36,4 L20,11 L36,18", lash, 4.4f);
                return;
            case "wink":
                Eye(c, h, -14, false, lash, 0);
                c.Line("M16,14 C20,3 32,3 38,13", lash, 4.4f);
                return;
        }

        float lid = look == "half" ? .62f : h.Mood == Mood.Calm ? .24f : h.Mood == Mood.Sly ? .3f : 0;
        Eye(c, h, -14, false, lash, lid);
        Eye(c, h, 26, true, lash, lid);
    }

    private static void Eye(SKCanvas c, Hero h, float x, bool isFar, SKColor lash, float lid)
    {
        var (w, high, y) = h.Eye switch
        {
            EyeKind.Wide => (13.5f, 15f, EyeY + 1),
            EyeKind.Tall => (11.2f, 17.5f, EyeY - 1),
            EyeKind.Sharp => (13f, 14f, EyeY),
            EyeKind.Kind => (12.4f, 14.5f, EyeY + 1),
            EyeKind.Bead => (6.2f, 8.2f, EyeY + 1),
            _ => (12f, 16f, EyeY),
        };
        if (isFar) w *= .86f;
        var skin = Tone.Skin(h.Skin).Shade;
        if (h.Eye == EyeKind.Lamp)
        {
            using var socket = Shape.Oval(x, y, isFar ? 11 : 13, 14.5f);
            c.Flat(socket, Palette.Ink);
            c.Inside(socket, () =>
            {
                c.Halo(x, y + 2, 22, Tone.Of(h.Eyes).Light, .8f);
                c.Flat(Shape.Oval(x, y + 1, w * .62f, 9), Tone.Of(h.Eyes).Base);
                c.Flat(Shape.Oval(x, y + 2, w * .4f, 6), Tone.Of(h.Eyes).Light);
                if (lid > 0) c.Flat(Shape.Box(x - 16, y - 18, 32, 18, 0), Tone.Of(h.Skin).Shade);
            });
            c.Flat(Shape.Oval(x - 3, y - 3, 3, 3.6f), SKColors.White.Fade(lid > 0 ? 0 : .95f));
            return;
        }

        if (h.Eye == EyeKind.Bead)
        {
            c.Flat(Shape.Oval(x, y, w, high * (1 - lid)), Ink.Mix(Tone.Of(h.Eyes).Line, Palette.Ink, .5f));
            c.Flat(Shape.Oval(x - 1.6f, y - (high * .35f), 2f, 2.3f * (1 - lid)), SKColors.White);
            return;
        }

        // Temper slants the lids towards the nose; kind eyes droop outwards.
        float slant = h.Mood switch { Mood.Fierce => .5f, Mood.Brave => .26f, _ => 0 } + h.Eye switch { EyeKind.Sharp => .22f, EyeKind.Kind => -.24f, _ => 0 };
        Ball(c, x, y, w, high, Tone.Of(h.Eyes), lash, isFar);
        Lid(c, x, y, w, high, lash, isFar, skin, lid + MathF.Max(0, -slant) + (slant > 0 ? .04f : 0), slant);
        if (!h.Lashes) return;
        float edge = isFar ? x + w : x - w, way = isFar ? 1 : -1;
        c.Line($"M{edge - (way * 1)},{y - (high * .42f)} L{edge + (way * 6)},{y - (high * .66f)} M{edge + (way * .5f)},{y - (high * .1f)} L{edge + (way * 6)},{y - (high * .24f)}", lash, 2.8f);
    }

    /// <summary>White, iris with its light at the bottom, pupil, two sparks. Life comes from the sparks.</summary>
    public static void Ball(SKCanvas c, float x, float y, float w, float h, Tone iris, SKColor lash, bool isFar)
    {
        c.Flat(Shape.Oval(x, y, w, h), lash);
        using var ball = Shape.Oval(x, y + .8f, w - 1.4f, h - 1.8f);
        c.Flat(ball, SKColors.White);
        float ix = x + (isFar ? -.3f : 1.3f);
        c.Inside(ball, () =>
        {
            c.Flat(Shape.Oval(ix, y + 1.5f, w * .83f, h * .88f), iris.Line);
            using (var disc = Shape.Oval(ix, y + 2, w * .73f, h * .79f)) c.Fade(disc, iris.Deep, iris.Base, Ink.Mix(iris.Light, SKColors.White, .3f));
            c.Flat(Shape.Oval(ix, y + .5f, w * .37f, h * .42f), Palette.Ink);
            c.Flat(Shape.Oval(ix, y + (h * .62f), w * .42f, h * .2f), SKColors.White.Fade(.35f), 1.2f);
            c.Flat(Shape.Oval(x, y - (h * .95f), w * 1.3f, h * .5f), Palette.Ink.Fade(.35f), 1);
        });
        c.Flat(Shape.Oval(ix - (w * .3f), y - (h * .32f), w * .33f, h * .28f), SKColors.White);
        c.Flat(Shape.Oval(ix + (w * .32f), y + (h * .4f), w * .17f, h * .14f), SKColors.White.Fade(.9f));
    }

    private static void Lid(SKCanvas c, float x, float y, float w, float h, SKColor lash, bool isFar, SKColor skin, float lid, float slant)
    {
        float left = x - w, right = x + w, top = y - h;
        if (lid <= 0 && slant <= 0)
        {
            c.Line($"M{left - (isFar ? 0 : 2)},{y - 3} C{left + (w * .25f)},{top - 1} {right - (w * .3f)},{top - 1.5f} {right + (isFar ? 2.5f : .5f)},{y - 4}", lash, 4.2f);
            return;
        }

        // The lid comes down over the ball, and its edge is the line of lashes.
        float outer = top + (h * 1.6f * lid), inner = outer + (h * slant);
        var (from, to) = isFar ? (inner, outer) : (outer, inner);
        using var socket = Shape.Oval(x, y, w + .8f, h + .8f);
        c.Inside(socket, () => c.Flat(Shape.Svg($"M{left - 4},{top - 6} L{right + 4},{top - 6} L{right + 4},{to} Q{x},{((from + to) / 2) - 5} {left - 4},{from}Z"), skin));
        float l = Edge(from), r = Edge(to);
        c.Line($"M{x - l},{from + 1} Q{x},{((from + to) / 2) - 5} {x + r},{to + 1}", lash, 4.4f);

        float Edge(float at) => w * MathF.Sqrt(MathF.Max(.25f, 1 - ((at - y) * (at - y) / (h * h)))) + .6f;
    }

    /// <summary>"mouth" at rest, "open" for a shout, "happy", "hurt" or "yawn".</summary>
    public static void Mouth(SKCanvas c, Hero h, string look)
    {
        // A beard pushes the mouth down, and what is said below a moustache is only seen when it is loud.
        if (h.Beard != Beard.None) c.Translate(1, 9);
        switch (look)
        {
            case "open": Hole(c, "M0,26 C6,24 18,24 23,26 C26,36 20,42 11.5,42 C3,42 -2,36 0,26Z", true, 40); return;
            case "happy": Hole(c, "M-3,26 C6,30 18,30 26,25.5 C26,37 18,42 11,41.5 C3,41 -2,35 -3,26Z", true, 41); return;
            case "yawn": Hole(c, "M12,22 C21,22 23,30 22,35 C21,43 17,45 12,45 C6,45 2,42 2,35 C1,28 4,22 12,22Z", false, 42); return;
            case "hurt": c.Line("M1,34 C4,28 8,28 11,32 C14,36 18,35 22,30", Inside, 3.4f); return;
        }

        switch (h.Mood)
        {
            case Mood.Happy: Hole(c, "M-2,27 C6,30 18,30 25,26.5 C25,36 18,40.5 11,40 C4,39.5 -1,34 -2,27Z", true, 40); break;
            case Mood.Merry: Hole(c, "M-5,25 C6,30 18,30 28,24 C28,38 19,43 11,42.5 C3,42 -4,35 -5,25Z", true, 42); break;
            case Mood.Cheeky:
                Hole(c, "M2,29 C9,30 18,28 26,23 C27,32 21,38 13,37.5 C7,37 3,34 2,29Z", false, 38);
                c.Flat(Shape.Round(1.4f, (19, 26), (24.5f, 24), (22, 31)), SKColors.White);
                break;
            case Mood.Brave: c.Line("M1,32 C8,35 18,34 24,28", Inside, 3.4f); break;
            case Mood.Calm: c.Line("M4,30 C8,34 16,34 20,30", Inside, 3.2f); break;
            case Mood.Sly: c.Line("M2,31 C9,34 19,33 26,25 M25,23 L28,26", Inside, 3.2f); break;
            case Mood.Shy:
                c.Flat(Shape.Oval(12, 32, 4.2f, 4.8f), Inside);
                c.Flat(Shape.Oval(12, 34, 2.6f, 2), Tongue);
                break;
            case Mood.Fierce:
                using (var teeth = Shape.Svg("M-1,29 C8,31 18,30 26,26 C27,33 22,38 12,38 C4,38 0,35 -1,29Z"))
                {
                    c.Flat(teeth, SKColors.White);
                    c.Rim(teeth, Inside, 2.8f);
                    c.Line("M1,33.5 C10,35 18,34 25,31", Inside.Fade(.5f), 1.5f);
                }

                break;
        }
    }

    private static void Hole(SKCanvas c, string outline, bool hasTeeth, float tongue)
    {
        using var open = Shape.Svg(outline);
        c.Flat(open, Inside);
        c.Inside(open, () =>
        {
            c.Flat(Shape.Oval(12, tongue, 8.5f, 5.5f), Tongue);
            if (hasTeeth) c.Flat(Shape.Box(-6, 20, 34, 10.6f, 2), SKColors.White);
        });
        c.Rim(open, Inside, 2.2f);
    }

    /// <summary>They lie over the fringe, as in a cartoon: expression beats anatomy.</summary>
    public static void Brows(SKCanvas c, Hero h)
    {
        var hair = Tone.Of(h.Hair);
        float width = h.Skull is Skull.Square or Skull.Broad || h.Beard != Beard.None ? 5.6f : h.Lashes ? 3.4f : 4.2f;
        c.Line(h.Mood switch
        {
            Mood.Brave => "M-26,-11 C-18,-14 -10,-12 -5,-7 M18,-8 C22,-12 29,-14 35,-11",
            Mood.Fierce => "M-27,-13 C-18,-13 -9,-9 -4,-3 M17,-4 C22,-9 30,-13 37,-13",
            Mood.Shy => "M-26,-8 C-20,-13 -14,-15 -8,-15 M20,-15 C26,-15 32,-12 36,-8",
            Mood.Cheeky => "M-26,-9 C-20,-13 -12,-13 -6,-9 M19,-16 C25,-21 32,-20 37,-14",
            Mood.Sly => "M-26,-13 C-20,-15 -12,-14 -6,-9 M19,-12 C25,-17 32,-16 37,-11",
            Mood.Calm => "M-25,-10 C-20,-14 -12,-15 -6,-13 M20,-13 C25,-15 31,-14 36,-10",
            _ => "M-25,-11 C-20,-17 -12,-18 -6,-15 M20,-15 C25,-18 31,-17 36,-12",
        }, Luminance(hair.Base) > .8f ? hair.Deep : hair.Line, width);
    }

    public static void Glasses(SKCanvas c)
    {
        foreach (var (x, rx) in new[] { (-13f, 16.5f), (27f, 14f) })
        {
            using var lens = Shape.Oval(x, 11, rx, 17);
            c.Flat(lens, SKColors.White.Fade(.16f));
            c.Inside(lens, () => c.Line($"M{x - 12},14 L{x + 2},-6 M{x - 6},18 L{x + 9},-3", SKColors.White.Fade(.45f), 3));
            c.Rim(lens, Palette.Gold.Line, 5);
            c.Rim(lens, Palette.Gold.Base, 2.6f);
        }

        c.Line("M3.5,9 C6,6 10,6 13,9 M-30,8 L-42,4", Palette.Gold.Line, 4);
    }

    /// <summary>A single glass with the rim of a four-leafed clover.</summary>
    public static void Monocle(SKCanvas c)
    {
        using var rim = Hats.Clover(26, 11, 14.5f);
        c.Flat(rim, Palette.Green.Light.Fade(.2f));
        c.Rim(rim, Palette.Gold.Line, 6);
        c.Rim(rim, Palette.Gold.Base, 3);
        c.Line("M44,24 C50,36 46,50 38,62", Palette.Gold.Line, 4);
        c.Line("M44,24 C50,36 46,50 38,62", Palette.Gold.Light, 2);
    }

    public static void DrawBeard(SKCanvas c, Hero h)
    {
        var hair = Tone.Of(h.Hair);
        switch (h.Beard)
        {
            case Beard.Full:
                c.Toy(Shape.Svg("M-45,4 C-53,40 -36,66 -18,70 C-8,80 14,82 22,72 C42,66 53,40 47,4 C41,12 39,19 32,23 C22,18 13,21 9,24 C2,20 -10,18 -20,23 C-32,21 -39,13 -45,4Z"), hair, 2.6f, 9);
                c.Line("M-24,46 C-20,56 -14,62 -8,66 M32,44 C30,54 24,62 18,65 M4,56 C5,62 6,66 8,70", hair.Deep.Fade(.5f), 2.6f);
                break;
            case Beard.Walrus:
                c.Toy(Shape.Svg("M10,24 C0,18 -22,22 -32,40 C-22,46 -4,46 8,36 C18,46 34,45 42,38 C36,24 20,18 10,24Z"), hair, 2.4f, 5);
                break;
            case Beard.Tuft:
                c.Toy(Shape.Svg("M-8,42 C-4,60 4,72 14,74 C20,66 24,52 24,42 C14,46 2,46 -8,42Z"), hair, 2.4f, 5);
                break;
        }
    }

    private static float Luminance(this SKColor c) => ((.3f * c.Red) + (.59f * c.Green) + (.11f * c.Blue)) / 255;
}
