using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;
using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.People;

/// <summary>
/// Faces in head units: (0, 0) is the middle of the skull, whose radius is about 50, and the chin is at (9, 54). They are turned a little to
/// the right, so the right eye is the far one.
/// </summary>
internal static class FacePainter
{
    private const float NearX = -15, FarX = 27, EyeY = 12;
    private static readonly SKColor Inside = SKColor.Parse("#8A2A3E");
    private static readonly SKColor Tongue = SKColor.Parse("#FF8A8E");

    /// <summary>From temple to temple over the chin; the skull above is the same for all, so that all hair fits.</summary>
    public static SKPath Outline(Features f) => Shape.Svg(f.Skull switch
    {
        Skull.Soft => "M-44,-6 C-45,9 -47,22 -40,33 C-31,45 -8,49 5,53.5 C11,55 17,53 22,48.5 C33,43 43,35 45.5,23 C47,14 43,5 43,-6",
        Skull.Heart => "M-44,-6 C-44.5,13 -42,27 -33,37.5 C-22,48.5 -3,56.5 9.5,57 C18,57 26.5,48.5 33.5,38.5 C40,29 43,21 43.5,12 C44,6 41.5,2 43,-6",
        Skull.Square => "M-44,-6 C-44,16 -43,32 -32,43.5 C-23,52 -4,57 9,57 C22,57 31,52 38,43 C43,34 43.5,24 43,15 C43,8 41,3 43,-6",
        Skull.Long => "M-43,-6 C-43,15 -39,33 -28,45 C-18,55 -3,62 9,62 C19,62 27,54 33.5,44 C39,34 42,24 42,14 C43,7 41,3 43,-6",
        Skull.Broad => "M-44,-6 C-46,14 -48,32 -36,44 C-25,53 -5,57 8,57 C22,57 34,52 41,42 C46,33 45,22 44,14 C43,7 42,3 43,-6",
        _ => "M-44,-6 C-45.5,12 -44,27 -34,38 C-23,48 -5,52.5 8,52.5 C20,52.5 31,46.5 38,36.5 C43,28 45,20 44.5,12 C44,6 42,3 43,-6",
    } + " C46,-34 26,-52 0,-52 C-27,-52 -44,-34 -44,-6Z");

    /// <param name="c">Where to.</param>
    /// <param name="f">The face.</param>
    /// <param name="fringe">What hangs over the forehead and throws its shadow there.</param>
    public static void Head(SKCanvas c, Features f, SKPath? fringe)
    {
        var skin = Studio.SkinTone(f.Skin);
        using var ear = Shape.Svg(f.IsElf ? "M-36,2 C-54,-12 -78,-22 -98,-20 C-88,2 -66,24 -38,26Z" : "M-38,2 C-46,-8 -55,-4 -54,8 C-53,20 -46,28 -38,26Z");
        c.Skin(ear, skin, 1.6f);
        if (f.IsElf) c.Fold(skin, 2, -44, 12, -62, 2, -84, -12);
        else c.Fold(skin, 1.2f, -40, 8, -47, 4, -49, 12, -43, 18);
        using var skull = Outline(f);
        c.Skin(skull, skin, 1.7f);
        c.Inside(skull, () =>
        {
            if (fringe is not null) c.At(2.5f, 7, 1, () => c.Flat(fringe, Ink.Mix(skin.Shade, skin.Deep, .55f).Fade(.62f), .7f));
            var blush = Ink.Mix(skin.Base, SKColor.Parse("#FF4E62"), .62f);
            c.Flat(Shape.Oval(-28, 30, 11, 6.5f), blush.Fade(.6f), 3.6f);
            c.Flat(Shape.Oval(37, 29, 7, 6), blush.Fade(.6f), 3.2f);
            c.Line("M-33,31 L-30.5,27 M-28,32 L-25.5,28 M-23,32 L-20.5,28 M34.5,30 L36.5,26.5 M38.5,29.5 L40,27", blush.Fade(.85f), 1.1f);
        });
        if (f.Freckles)
            foreach (var (x, y) in new[] { (-30f, 24f), (-24f, 26f), (-18f, 23.5f), (32f, 23f), (37f, 25f) }) c.Flat(Shape.Oval(x, y, 1.1f, 1.1f), skin.Deep.Fade(.7f));

        c.At(0, f.Low * .7f, 1, () => NoseOf(c, f.Nose, skin));
    }

    /// <summary>A nose is a small shadow below and a spark on its tip.</summary>
    private static void NoseOf(SKCanvas c, Nose nose, Tone skin)
    {
        using var shadow = Shape.Svg(nose switch
        {
            Nose.Snub => "M9,26.4 C10,29.4 17,29.6 18.6,25.6 C18.8,23.6 17.4,22.8 17,24.6 C16,27 12,27.2 9,26.4Z",
            Nose.Straight => "M10.5,28.6 C14,30.4 18.4,29.4 19,26 C19.4,22 16,17 15.4,11 C14.6,17 17.4,22 17,25.4 C15.6,28 13,28.6 10.5,28.6Z",
            _ => "M11,27 C13.5,28.6 16.5,28 17.5,25.4 C16,26.6 13.5,27 11,27Z",
        });
        c.Flat(shadow, skin.Deep);
        c.Flat(Shape.Oval(14.2f, nose == Nose.Straight ? 23.4f : 22.4f, nose == Nose.Snub ? 2.3f : 1.5f, nose == Nose.Snub ? 1.7f : 1.2f), SKColors.White.Fade(.75f), .3f);
    }

    /// <param name="c">Where to.</param>
    /// <param name="f">The face.</param>
    /// <param name="look">"eyes" at rest, "half", "closed", "happy", "hurt" or "wink".</param>
    public static void Eyes(SKCanvas c, Features f, string look)
    {
        float lid = look == "half" ? MathF.Max(.55f, f.Lid) : f.Lid, far = f.EyeWide * .84f, near = NearX - f.Apart, other = FarX + (f.Apart * .6f), y = EyeY + f.Low;
        switch (look)
        {
            case "closed" or "happy":
                ClosedEye(c, f, near, f.EyeWide, -1, look == "happy");
                ClosedEye(c, f, other, far, 1, look == "happy");
                return;
            case "hurt":
                c.Line("M-27,4 L-8,12 L-27,20 M38,4 L21,12 L38,20", SKColor.Parse(f.Lashes), 3.4f);
                return;
        }

        Eye(c, f, near, y, f.EyeWide, f.EyeHigh, -1, lid);
        if (f.Winks || look == "wink") ClosedEye(c, f, other, far, 1, true);
        else Eye(c, f, other, y, far, f.EyeHigh * .98f, 1, lid);
    }

    /// <summary>One eye.</summary>
    /// <param name="c">Where to.</param>
    /// <param name="f">The face.</param>
    /// <param name="x">Its middle.</param>
    /// <param name="y">Its middle.</param>
    /// <param name="w">Half its width.</param>
    /// <param name="h">Half its height.</param>
    /// <param name="outer">-1: its outer corner is on the left.</param>
    /// <param name="lid">How far the lid comes down.</param>
    public static void Eye(SKCanvas c, Features f, float x, float y, float w, float h, int outer, float lid)
    {
        var iris = Tone.Of(f.Eyes);
        var lash = SKColor.Parse(f.Lashes);
        float drop = lid * 1.25f * h, slant = f.Slant * h;
        SKPoint inner = new(x - (outer * w * .9f), y + (h * .2f) + (slant * .5f)), corner = new(x + (outer * w), y - (h * .02f) - (slant * .3f) + (drop * .35f) + (f.Droop * h));
        SKPoint up1 = new(x - (outer * w * .78f), y - (h * .95f) + drop + slant), up2 = new(x + (outer * w * .5f), y - (h * 1.34f) + drop - (slant * .2f));
        using var white = Shape.Svg(FormattableString.Invariant($"M{inner.X},{inner.Y} C{up1.X},{up1.Y} {up2.X},{up2.Y} {corner.X},{corner.Y} C{x + (outer * w * .92f)},{y + (h * .8f)} {x - (outer * w * .42f)},{y + (h * 1.12f)} {inner.X},{inner.Y}Z"));
        c.Flat(white, SKColor.Parse("#FFFCFA"));
        float ix = x + (f.GazeX * w) - (outer * w * .04f), iy = y + (h * .04f) + (f.GazeY * h), rx = w * .68f * f.Iris, ry = h * .86f * f.Iris;
        c.Inside(white, () =>
        {
            c.Flat(Shape.Oval(ix, iy, rx, ry), Ink.Mix(iris.Line, Palette.Ink, .35f));
            using (var disc = Shape.Oval(ix, iy + .6f, rx * .88f, ry * .9f))
            {
                c.Fade(disc, Ink.Mix(iris.Deep, Palette.Ink, .3f), iris.Shade, iris.Base, Ink.Mix(iris.Light, iris.Base, .2f));
                c.Inside(disc, () =>
                {
                    // Rays of the iris, and the light that gathers opposite the key.
                    for (int i = -7; i <= 7; i++) c.At(ix, iy, 1, () => c.Flat(Shape.Oval(0, ry * .62f, rx * .045f, ry * (i % 2 == 0 ? .3f : .2f)), iris.Light.Fade(.6f)), i * 15);
                    c.Flat(Shape.Oval(ix + (rx * .1f), iy + (ry * .74f), rx * .66f, ry * .26f), Ink.Mix(iris.Light, SKColors.White, .5f).Fade(.85f), h * .06f);
                    c.Rim(Shape.Oval(ix, iy, rx * .56f, ry * .6f), iris.Light.Fade(.4f), h * .035f, h * .01f);
                    c.Flat(Shape.Oval(ix, iy - (ry * .62f), rx, ry * .42f), Ink.Mix(iris.Line, Palette.Ink, .5f).Fade(.55f), h * .08f);
                });
            }

            c.Flat(Shape.Oval(ix, iy - (ry * .04f), rx * (f.HasCatPupils ? .17f : .38f), ry * (f.HasCatPupils ? .62f : .42f)), Ink.Mix(iris.Line, Palette.Ink, .75f), h * .015f);

            // The lid's shadow seats the ball in the head.
            using var shade = Shape.Svg(FormattableString.Invariant($"M{inner.X},{inner.Y - h} L{corner.X},{corner.Y - h} L{corner.X},{corner.Y + (h * .1f)} C{up2.X},{up2.Y + (h * .36f)} {up1.X},{up1.Y + (h * .36f)} {inner.X},{inner.Y}Z"));
            c.Flat(shade, Palette.Ink.Fade(.42f), h * .03f);
        });
        c.At(ix - (rx * .36f), iy - (ry * .4f), 1, () => c.Flat(Shape.Oval(0, 0, rx * .34f, ry * .27f), SKColors.White), -18);
        c.Flat(Shape.Oval(ix + (rx * .42f), iy + (ry * .36f), rx * .17f, ry * .13f), SKColors.White.Fade(.95f));
        c.Flat(Shape.Oval(ix + (rx * .36f), iy - (ry * .5f), rx * .09f, ry * .07f), SKColors.White.Fade(.8f));
        c.Line(FormattableString.Invariant($"M{ix + (rx * .72f)},{iy - (ry * .12f)} Q{ix + (rx * .76f)},{iy + (ry * .3f)} {ix + (rx * .5f)},{iy + (ry * .62f)}"), SKColors.White.Fade(.55f), h * .035f);

        Lash(c, f, lash, inner, up1, up2, corner, w, h, outer);
        c.Line(FormattableString.Invariant($"M{x + (outer * w * .82f)},{y + (h * .58f)} Q{x + (outer * w * .35f)},{y + (h * .93f)} {x - (outer * w * .15f)},{y + (h * .87f)}"), lash.Fade(.75f), h * .06f);
        c.Line(FormattableString.Invariant($"M{up1.X + (outer * w * .3f)},{up1.Y - (h * .02f)} Q{x},{up2.Y + (h * .02f)} {x + (outer * w * .72f)},{y - (h * 1.02f) + (drop * .6f)}"), Studio.SkinTone(f.Skin).Deep.Fade(.8f), h * .055f);
    }

    /// <param name="c">Where to.</param>
    /// <param name="f">The face.</param>
    /// <param name="look">"mouth" at rest, "open", "happy", "hurt" or "yawn".</param>
    public static void Lips(SKCanvas c, Features f, string look = "mouth")
    {
        var skin = Studio.SkinTone(f.Skin);
        var mouth = look switch { "open" => Mouth.Shout, "happy" => Mouth.Laugh, "hurt" => Mouth.Wave, "yawn" => Mouth.Yawn, _ => f.Mouth };
        switch (mouth)
        {
            case Mouth.Wave: Line(c, 1, 39, .5f, 6, 35, 1.5f, 12, 38.5f, 1.5f, 18, 35, 1.5f, 23, 38, .4f); break;
            case Mouth.Yawn: Hole(c, "M12,28 C20,28 21,36 20,41 C19,48 16,50.5 12,50.5 C7,50.5 4,48 4,41 C3,35 5,28 12,28Z", 28, 50, .9f); break;
            case Mouth.Grin: Hole(c, "M-1,33 C6,36.5 17,36 25,30.5 C26,39 20,45.5 12.5,45.3 C5,45 0,40 -1,33Z", 37.5f, 47, .8f); break;
            case Mouth.Laugh: Hole(c, "M-1,32 C7,34 17,34 25,30.5 C27,41 20,48.5 12,48.3 C4,48 -2,41 -1,32Z", 35.5f, 48, 1); break;
            case Mouth.Shout: Hole(c, "M-2,31 C6,28 18,28 26,30 C29,42 22,50 12,50 C2,50 -4,41 -2,31Z", 33.5f, 50, 1.1f); break;
            case Mouth.Gap:
                Hole(c, "M-1,32 C7,34 17,34 25,30.5 C27,41 20,48.5 12,48.3 C4,48 -2,41 -1,32Z", 36.4f, 48, 1);
                c.Flat(Shape.Box(14.4f, 32.6f, 3.4f, 4, 1), Inside);
                break;
            case Mouth.Teeth: Clench(c); break;
            case Mouth.Fang:
                Hole(c, "M-1,33.5 C7,37 17,36 27,29 C27,39 20,45.5 12.5,45.3 C5,45 0,40 -1,33.5Z", 30, 47, .8f);
                using (var fang = Shape.Svg("M18,34.6 L21.4,40.6 L24,31.6Z")) c.Flat(fang, SKColors.White);
                break;
            case Mouth.Sing: Hole(c, "M12,31.5 C18,31.5 20,36 19.4,41 C18.8,46 16,48.6 12,48.6 C8,48.6 5.4,46 5,41 C4.6,36 7,31.5 12,31.5Z", 33.4f, 48.5f, .7f); break;
            case Mouth.Heart: Hole(c, "M12.5,34 C9,30.4 -2,30.6 -1.4,37 C-.6,44 7,50 12.5,50 C18,50 25,43.6 25.6,36 C26,29.6 16,30.2 12.5,34Z", 30, 49, 1.05f); break;
            case Mouth.Tongue:
                using (var tip = Shape.Svg("M13,37.6 C13,43.4 15,46.6 18.4,46 C21.6,45.2 22.4,41 21,35.6Z"))
                {
                    c.Flat(tip, Tongue);
                    c.Rim(tip, Inside, 1.2f);
                }

                Line(c, 1, 35.5f, .4f, 7, 38.4f, 1.3f, 15, 37.8f, 1.4f, 24, 32.5f, .4f);
                break;
            case Mouth.Firm: Line(c, 3, 37.6f, .5f, 10, 36.6f, 1.7f, 16, 36.4f, 1.7f, 22.5f, 36.2f, .5f); break;
            case Mouth.Smirk:
                Line(c, 3, 37, .5f, 12, 38.8f, 1.5f, 21, 35, 1.3f, 25.5f, 30.5f, .4f);
                break;
            case Mouth.Cat: Line(c, 0, 33.5f, .4f, 5, 37.5f, 1.3f, 11, 35, 1.2f, 17, 37.5f, 1.3f, 23, 32.5f, .4f); break;
            default: Line(c, 1, 34.5f, .4f, 7, 38, 1.3f, 15, 38, 1.4f, 22.5f, 33.5f, .4f); break;
        }

        c.Flat(Shape.Oval(12, mouth is Mouth.Smile or Mouth.Smirk or Mouth.Cat or Mouth.Wave or Mouth.Firm ? 43.5f : 51, 4.5f, 1.3f), skin.Shade.Fade(.8f), .8f);
    }

    public static void Brows(SKCanvas c, Features f)
    {
        float b = f.BrowWidth, s = f.Slant * 14;
        var color = SKColor.Parse(f.Brows);
        using var near = Ribbon.Of(-1, -8 + s, b * .35f, -12, -14.5f + (s * .4f), b, -22, -14 - (s * .2f), b * .8f, -31, -8 - (s * .5f), .2f);
        using var far = Ribbon.Of(18, -9 + s, b * .35f, 27, -15 + (s * .3f), b * .95f, 34, -14 - (s * .2f), b * .7f, 40, -8.5f - (s * .5f), .2f);
        c.Flat(near, color);
        c.Flat(far, color);
    }

    /// <summary>A round nose for old men and smiths, over the moustache.</summary>
    public static void BigNose(SKCanvas c, Features f)
    {
        var skin = Studio.SkinTone(f.Skin);
        using var nose = Shape.Oval(15, 23.5f, 9.5f, 8);
        c.Skin(nose, skin, 1.5f);
        c.Flat(Shape.Oval(17, 26, 6, 4), SKColor.Parse("#FF5A5A").Fade(.3f), 2);
        c.Flat(Shape.Oval(12, 20.5f, 2.6f, 1.9f), SKColors.White.Fade(.85f), .3f);
    }

    private static void ClosedEye(SKCanvas c, Features f, float x, float w, int outer, bool isHappy = false)
    {
        float bow = isHappy ? -9 : 6, y = EyeY + f.Low;
        using var lid = Ribbon.Of(x - (outer * w * .95f), y + 4, .5f, x - (outer * w * .3f), y + 4 + (bow * .8f), 1.9f, x + (outer * w * .5f), y + 3 + (bow * .7f), 2.2f, x + (outer * w * 1.15f), y + 2, .4f);
        c.Flat(lid, SKColor.Parse(f.Lashes));
        if (f.HasLongLashes) c.Line(FormattableString.Invariant($"M{x + (outer * w * .7f)},{y + 3 + (bow * .5f)} l{outer * 5},{3}"), SKColor.Parse(f.Lashes), 1.8f);
    }

    private static void Lash(SKCanvas c, Features f, SKColor lash, SKPoint inner, SKPoint up1, SKPoint up2, SKPoint corner, float w, float h, int outer)
    {
        var nodes = new List<float>();
        foreach (var (t, wide) in new[] { (0f, .03f), (.25f, .085f), (.5f, .12f), (.74f, .15f), (.93f, .12f) })
        {
            float u = 1 - t;
            nodes.AddRange([(u * u * u * inner.X) + (3 * u * u * t * up1.X) + (3 * u * t * t * up2.X) + (t * t * t * corner.X), (u * u * u * inner.Y) + (3 * u * u * t * up1.Y) + (3 * u * t * t * up2.Y) + (t * t * t * corner.Y), wide * h]);
        }

        float wing = f.HasLongLashes ? .36f : .14f;
        nodes.AddRange([corner.X + (outer * w * wing), corner.Y - (h * (f.HasLongLashes ? .16f : .04f)), 0]);
        using var line = Ribbon.Of([.. nodes]);
        c.Flat(line, lash);
        if (!f.HasLongLashes) return;
        using var flick = Ribbon.Of(corner.X - (outer * w * .08f), corner.Y - (h * .2f), h * .08f, corner.X + (outer * w * .2f), corner.Y - (h * .42f), h * .05f, corner.X + (outer * w * .36f), corner.Y - (h * .66f), 0);
        c.Flat(flick, lash);
    }

    private static void Hole(SKCanvas c, string outline, float teeth, float tongue, float size)
    {
        using var open = Shape.Svg(outline);
        c.Flat(open, Inside);
        c.Inside(open, () =>
        {
            c.Flat(Shape.Oval(13, tongue, 9 * size, 6.5f * size), Tongue);
            c.Flat(Shape.Box(-8, 24, 40, teeth - 24, 2), SKColors.White);
            c.Flat(Shape.Box(-8, teeth - .4f, 40, 1.6f, 0), Inside.Fade(.35f), .5f);
        });
        c.Rim(open, Inside, 1.5f);
    }

    private static void Clench(SKCanvas c)
    {
        using var teeth = Shape.Svg("M-3,32.5 C6,35.6 18,35 27.4,29.6 C29,38 24,45 12.6,45.4 C2,45.6 -4,39.6 -3,32.5Z");
        c.Flat(teeth, SKColors.White);
        c.Inside(teeth, () => c.Line("M-4,38.4 C6,41 18,40.6 29,36.4 M3,33 L2.6,45 M9,34 L9,46 M15.4,34 L15.8,46 M21.4,32 L22.6,44", Inside.Fade(.45f), 1.1f));
        c.Rim(teeth, Inside, 1.7f);
    }

    private static void Line(SKCanvas c, params float[] xyw)
    {
        using var line = Ribbon.Of(xyw);
        c.Flat(line, Inside);
    }
}
