using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Face, hair and hat in head units, turned slightly to the right. Flip the canvas to look left.</summary>
internal static class Head
{
    public static void DrawBack(SKCanvas c, Hero h)
    {
        using var back = HairData.Back(h.Tail);
        var tone = Tone.Of(h.Hair);
        if (back is not null && h.Cut != Cut.None)
            c.Toy(back, tone with { Base = tone.Shade, Light = tone.Base, Shade = tone.Deep });
    }

    public static void Draw(SKCanvas c, Hero h)
    {
        var skin = Tone.Skin(h.Skin);
        var hair = Tone.Of(h.Hair);

        using (var ear = h.Elf ? Shape.Svg("M-36,-4 C-54,-18 -74,-22 -84,-18 C-78,0 -60,18 -38,20Z") : Shape.Oval(-43, 10, 10, 12))
            c.Toy(ear, skin, 2.6f);
        c.Line(h.Elf ? "M-44,6 C-54,-4 -64,-10 -72,-12" : "M-46,6 C-50,10 -47,16 -43,15", skin.Deep.Fade(.6f), 2.6f);

        using var skull = Shape.Svg("M-44,0 C-44,-34 -24,-50 2,-50 C30,-50 46,-32 46,-2 C46,22 32,43 6,44 C-20,44 -44,26 -44,0Z");
        c.Toy(skull, skin, 2.8f, 11);
        FaceOf(c, h, skin, hair);

        if (h.Beard)
        {
            using var beard = Shape.Svg("M-44,6 C-52,40 -30,74 6,76 C36,74 52,42 46,6 C40,12 38,20 32,24 C22,18 12,20 8,23 C2,19 -10,18 -20,24 C-32,22 -38,14 -44,6Z");
            c.Toy(beard, hair, 2.6f, 9);
            c.Line("M-8,34 C0,40 14,40 22,33", hair.Line, 3.4f);
            c.Line("M-18,42 C-14,52 -8,58 -2,62 M24,44 C22,52 18,58 14,62", hair.Deep.Fade(.45f), 2.4f);
        }
        using var front = HairData.Front(h.Cut);
        if (front is not null)
        {
            // Hair throws a soft shadow on the forehead: the cheapest way to make a face look solid.
            c.Inside(skull, () =>
            {
                c.Translate(1, 6);
                c.Flat(front, skin.Deep.Fade(.45f), 2.2f);
            });
            c.Save();
            if (h.Hat is Hat.Wizard or Hat.Helmet or Hat.Hood or Hat.Horns or Hat.Beret or Hat.Bandana)
                c.ClipRect(new SKRect(-90, -48, 90, 90));
            c.Toy(front, hair, 2.8f, 9);
            HairData.Strands(c, front, hair);
            c.Restore();
        }
        // Eyebrows lie over the fringe, as in a cartoon: expression beats anatomy.
        Brows(c, h.Mood, hair.Line);
        if (h.Glasses) Glasses(c);
        Hats.Draw(c, h.Hat, Tone.Of(h.HatColor));
    }

    private static void FaceOf(SKCanvas c, Hero h, Tone skin, Tone hair)
    {
        var iris = Tone.Of(h.Eyes);
        var blush = Ink.Mix(skin.Base, SKColor.Parse("#FF5A6E"), .55f);
        using (var a = Shape.Oval(-28, 28, 9, 5.5f))
            c.Flat(a, blush.Fade(.6f), 2.6f);
        using (var b = Shape.Oval(37, 27, 6, 5))
            c.Flat(b, blush.Fade(.6f), 2.4f);
        if (h.Freckles)
            foreach (var (x, y) in new[] { (-29f, 21f), (-23f, 24f), (-18f, 20f), (32f, 21f), (37f, 24f) })
                c.DrawCircle(x, y, 1.3f, Ink.Fill(skin.Deep.Fade(.7f)));

        // Lids carry the temper: (how far closed, how much slanted towards the nose).
        var (lid, slant) = h.Mood switch { Mood.Fierce => (.1f, .55f), Mood.Brave => (.08f, .36f), Mood.Calm => (.34f, 0f), _ => (0f, 0f) };
        Eye(c, -14, 11, 12, 16, iris, hair.Line, false, skin.Shade, lid, slant);
        if (h.Mood == Mood.Cheeky) c.Line("M15,14 C20,4 32,3 38,12", hair.Line, 4);
        else Eye(c, 26, 11, 10, 15.5f, iris, hair.Line, true, skin.Shade, lid, slant);

        c.Line("M9.5,23 C11.5,24.5 13.5,24 14.5,22.5", skin.Deep, 2.6f);
        Mouth(c, h.Mood);
    }

    /// <summary>White, iris with its light at the bottom, pupil, two sparkles, heavy upper lid. Life comes from the sparkles.</summary>
    public static void Eye(SKCanvas c, float x, float y, float w, float h, Tone iris, SKColor lash, bool far, SKColor skin = default, float lid = 0, float slant = 0)
    {
        using var white = Shape.Oval(x, y, w, h);
        c.Flat(white, lash);
        using var ball = Shape.Oval(x, y + .8f, w - 1.4f, h - 1.8f);
        c.Flat(ball, SKColors.White);
        var ix = x + (far ? -.4f : 1.2f);
        c.Inside(ball, () =>
        {
            using (var ring = Shape.Oval(ix, y + 1.5f, w * .82f, h * .88f))
                c.Flat(ring, iris.Line);
            using (var disc = Shape.Oval(ix, y + 2, w * .72f, h * .79f))
            using (var color = Ink.Down(disc.Bounds, iris.Deep, iris.Base, Ink.Mix(iris.Light, SKColors.White, .25f)))
                c.DrawPath(disc, color);
            using (var pupil = Shape.Oval(ix, y + .5f, w * .36f, h * .42f))
                c.Flat(pupil, Palette.Ink);
            using (var shade = Shape.Oval(x, y - h * .95f, w * 1.3f, h * .5f))
                c.Flat(shade, Palette.Ink.Fade(.35f), 1);
        });
        c.Flat(Shape.Oval(ix - w * .3f, y - h * .32f, w * .32f, h * .27f), SKColors.White);
        c.Flat(Shape.Oval(ix + w * .32f, y + h * .42f, w * .17f, h * .14f), SKColors.White.Fade(.9f));
        var (l, r, top) = (x - w, x + w, y - h);
        if (lid + slant <= 0)
        {
            c.Line($"M{l - (far ? 0 : 2.5f)},{y - 3} C{l + w * .25f},{top - 1} {r - w * .3f},{top - 1.5f} {r + (far ? 3 : .5f)},{y - 4}", lash, 4);
            return;
        }
        var (outer, inner) = (top + h * lid, top + h * (lid + slant));
        var (left, right) = far ? (inner, outer) : (outer, inner);
        c.Save();
        using (var socket = Shape.Oval(x, y, w + 1, h + 1))
            c.ClipPath(socket, SKClipOperation.Intersect, true);
        c.Flat(Shape.Svg($"M{l - 4},{top - 6} L{r + 4},{top - 6} L{r + 4},{right} L{l - 4},{left}Z"), skin);
        c.Restore();
        var (y1, y2) = (left + (far ? 2 : 6) * (slant > 0 ? .4f : 1), right + (far ? 6 : 2) * (slant > 0 ? .4f : 1));
        c.Line($"M{l - (far ? -1 : 2)},{y1} Q{x},{MathF.Min(left, right) + MathF.Abs(left - right) * .35f - 2} {r + (far ? 2.5f : -1)},{y2}", lash, 4.4f);
    }

    private static void Mouth(SKCanvas c, Mood mood)
    {
        var dark = SKColor.Parse("#7A2438");
        switch (mood)
        {
            case Mood.Happy or Mood.Cheeky:
                using (var open = Shape.Svg("M-2,27 C6,30 18,30 25,26.5 C25,36 18,40.5 11,40 C4,39.5 -1,34 -2,27Z"))
                {
                    c.Flat(open, dark);
                    c.Inside(open, () =>
                    {
                        c.Flat(Shape.Oval(12, 40, 8, 5), SKColor.Parse("#FF7A86"));
                        c.Flat(Shape.Box(0, 24, 24, 6.4f, 2), SKColors.White);
                    });
                    c.DrawPath(open, Ink.Stroke(dark, 2));
                }
                break;
            case Mood.Brave:
                c.Line("M1,32 C8,35 18,34 24,28", dark, 3.2f);
                break;
            case Mood.Calm:
                c.Line("M4,30 C8,34 16,34 20,30", dark, 3);
                break;
            case Mood.Shy:
                c.Flat(Shape.Oval(12, 32, 4, 4.6f), dark);
                c.Flat(Shape.Oval(12, 34, 2.6f, 2), SKColor.Parse("#FF7A86"));
                break;
            case Mood.Fierce:
                using (var teeth = Shape.Svg("M-1,29 C8,31 18,30 26,26 C27,33 22,38 12,38 C4,38 0,35 -1,29Z"))
                {
                    c.Flat(teeth, SKColors.White);
                    c.DrawPath(teeth, Ink.Stroke(dark, 2.8f));
                    c.Line("M1,33.5 C10,35 18,34 25,31", dark.Fade(.5f), 1.5f);
                }
                break;
        }
    }

    private static void Brows(SKCanvas c, Mood mood, SKColor color) => c.Line(mood switch
    {
        Mood.Brave => "M-25,-12 C-18,-14 -10,-12 -5,-7 M18,-8 C22,-12 29,-14 35,-12",
        Mood.Fierce => "M-26,-14 C-18,-14 -9,-10 -4,-4 M17,-5 C22,-10 30,-14 36,-14",
        Mood.Shy => "M-26,-9 C-20,-14 -14,-16 -8,-16 M20,-16 C26,-16 32,-13 36,-9",
        _ => "M-25,-11 C-20,-17 -12,-18 -6,-15 M20,-15 C25,-18 31,-17 36,-12",
    }, color, 4);

    private static void Glasses(SKCanvas c)
    {
        var gold = Palette.Gold;
        foreach (var (x, rx) in new[] { (-13f, 16.5f), (27f, 14f) })
        {
            c.Flat(Shape.Oval(x, 11, rx, 17), SKColors.White.Fade(.16f));
            c.DrawOval(x, 11, rx, 17, Ink.Stroke(gold.Line, 5));
            c.DrawOval(x, 11, rx, 17, Ink.Stroke(gold.Base, 2.6f));
        }
        c.Line("M3.5,9 C6,6 10,6 13,9 M-30,8 L-42,4", gold.Line, 4);
    }
}
