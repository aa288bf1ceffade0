using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>
/// What a hero's card is made of tells the grade, from plain wood to gold that shines. Frame, name plate and crest belong together;
/// the colour inside them is the hero's.
/// </summary>
internal sealed record CardGrade(string Name, Tone Metal, Action<SKCanvas> Crest, Action<SKCanvas, Tone> Corner)
{
    private static readonly Tone Leather = Tone.Of("#96502F"), Oak = Tone.Of("#CF9457"), Copper = Tone.Of("#E5834A");

    /// <summary>By the stars at birth: the first has one.</summary>
    public static readonly CardGrade[] All =
    [
        new("wood", Oak, WoodCrest, static (c, _) => Stud(c, Palette.Stone, 4.2f)),
        new("leather", Leather, LeatherCrest, Stitches),
        new("bronze", Copper, BronzeCrest, static (c, _) => Stud(c, Copper, 6.5f)),
        new("silver", Palette.Steel, SilverCrest, SilverCap),
        new("gold", Palette.Gold, GoldCrest, static (c, t) => Jewel(c, t, 10.5f)),
        new("light", Palette.Gold, LightCrest, static (c, t) => Jewel(c, t, 13)),
    ];

    private bool Shines => Name == "light";

    /// <summary>With a window for the portrait.</summary>
    public void Frame(SKCanvas c, SKRect r, Tone t)
    {
        using var rim = Shape.Box(r.Left, r.Top, r.Width, r.Height, 20);
        using var band = Shape.Box(r.Left + 9, r.Top + 9, r.Width - 18, r.Height - 18, 13);
        using var window = Shape.Box(r.Left + 14, r.Top + 14, r.Width - 28, r.Height - 28, 9);
        c.Save();
        c.ClipPath(window, SKClipOperation.Difference, true);
        if (Shines) Panels.Glow(c, r, Palette.Yellow.Base, 20);
        else c.Drop(rim, 4, .4f);
        c.Toy(rim, Metal, 2.8f, 5);
        if (Name == "wood")
            foreach (float inset in new[] { 3.2f, 6.2f })
                c.Rim(Shape.Box(r.Left + inset, r.Top + inset, r.Width - (2 * inset), r.Height - (2 * inset), 20 - inset), Metal.Deep.Fade(.5f), 1.1f);
        if (Shines) c.Rim(Shape.Box(r.Left + 4.5f, r.Top + 4.5f, r.Width - 9, r.Height - 9, 16), SKColors.White, 3.6f);
        c.Toy(band, t, 2, 4);
        c.Restore();
        c.Rim(window, t.Deep, 2.4f);
        foreach (var (x, y, turn) in new[] { (r.Left, r.Top, 0f), (r.Right, r.Top, 90f), (r.Right, r.Bottom, 180f), (r.Left, r.Bottom, 270f) })
            c.At(x, y, 1, () => Corner(c, t), turn);
    }

    public void Plate(SKCanvas c, SKRect r, Tone t)
    {
        Panels.Card(c, r, Metal, 18);
        if (Shines) c.Rim(Shape.Box(r.Left + 2.6f, r.Top + 2.6f, r.Width - 5.2f, r.Height - 5.2f, 15), SKColors.White, 2);
        using var field = Shape.Box(r.Left + 6, r.Top + 6, r.Width - 12, r.Height - 12, 12);
        c.Toy(field, t, 2, 5);
    }

    /// <summary>What lies behind the figure: boards, cloth, rays, and at last nothing but light.</summary>
    public static void Ground(SKCanvas c, SKRect r, Tone t, int stars)
    {
        float x = r.MidX, y = r.Top + (r.Height * .42f), far = r.Height;
        var white = SKColors.White;
        if (stars >= 5)
        {
            Frames.Ground(c, r, t);
            c.Inside(r, () =>
            {
                using (var sun = Ink.Glow(x, y, far * (stars == 6 ? .62f : .5f), white, Palette.Yellow.Light.Fade(.95f), Palette.Yellow.Light.Fade(stars == 6 ? .45f : .3f), Palette.Yellow.Light.Fade(0))) c.DrawRect(r, sun);
                if (stars == 6)
                    for (int i = 0; i < 12; i++) c.At(x, y, 1, () => c.Flat(Shape.Round(1, (0, 0), (-.09f * far, -far), (.09f * far, -far)), white.Fade(.5f)), (i * 30) + 8);
                foreach (var (sx, sy, size) in new[] { (.12f, .2f, .05f), (.87f, .32f, .065f), (.1f, .56f, .045f), (.9f, .62f, .04f) })
                    MoneyIcons.Sparkle(c, r.Left + (r.Width * sx), r.Top + (r.Height * sy), far * size * (stars == 6 ? 1.5f : 1));
            });
            return;
        }
        if (stars == 4)
        {
            Frames.Ground(c, r, t);
            return;
        }
        using (var light = Ink.Glow(x, y, far * .8f, Ink.Mix(t.Light, white, stars == 3 ? .4f : .15f), Ink.Mix(t.Light, t.Base, .5f), t.Base)) c.DrawRect(r, light);
        c.Inside(r, () =>
        {
            float step = r.Width / 4;
            if (stars == 1)
                for (int i = 1; i < 4; i++) c.Line(FormattableString.Invariant($"M{r.Left + (i * step)},{r.Top} L{r.Left + (i * step)},{r.Bottom}"), t.Deep.Fade(.4f), step * .07f);
            for (int i = -6; i < 8 && stars is 2 or 3; i++)
            {
                string stripe = FormattableString.Invariant($"M{r.Left + (i * step)},{r.Top} l{far},{far}");
                c.Line(stripe, white.Fade(.2f), step * (stars == 2 ? .36f : .1f));
                if (stars == 3) c.Line(FormattableString.Invariant($"M{r.Right - (i * step)},{r.Top} l{-far},{far}"), white.Fade(.2f), step * .1f);
            }
        });
    }

    private static void Stud(SKCanvas c, Tone t, float size) => c.Toy(Shape.Oval(8.5f, 8.5f, size, size), t, 2, 2, .6f);

    private static void Stitches(SKCanvas c, Tone t) => c.Line("M4.6,17 C5,10 10,5 17,4.6 M4.6,23 L4.6,29 M23,4.6 L29,4.6 M4.6,35 L4.6,39 M35,4.6 L39,4.6", Palette.Cream.Base, 2.4f);

    private static void SilverCap(SKCanvas c, Tone t)
    {
        using var cap = Shape.Svg("M-1,10 C-1,2 2,-1 10,-1 L31,-1 C30,8 22,10 17,12 C13,14 14,13 12,17 C10,22 8,30 -1,31Z");
        c.Toy(cap, Palette.Steel with { Base = SKColor.Parse("#E9F1FF") }, 2.2f, 4);
        c.Toy(Shape.Oval(8, 8, 4.6f, 4.6f), t, 1.8f, 2, .7f);
    }

    private static void Jewel(SKCanvas c, Tone t, float size) => c.At(9.5f, 9.5f, 1, () =>
    {
        c.Toy(Shape.Regular(0, 0, size, 4, 3.5f), Palette.Gold, 2.4f, 3);
        c.Toy(Shape.Regular(0, 0, size * .56f, 4, 2), t, 1.5f, 0, .9f);
    });

    private static void WoodCrest(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 0, 27, 27), Oak, 5, 7);
        c.Rim(Shape.Oval(0, 0, 17, 17), Oak.Deep.Fade(.7f), 3);
        foreach (float x in new[] { -6f, 6f }) c.Flat(Shape.Oval(x, 0, 3.6f, 3.6f), Oak.Line);
    }

    private static void LeatherCrest(SKCanvas c)
    {
        c.Toy(Shape.Regular(0, 0, 35, 4, 10), Leather, 5, 7);
        c.Line("M-17,-6 L-6,-17 M6,-17 L17,-6 M17,6 L6,17 M-6,17 L-17,6", Palette.Cream.Base, 3.4f);
        c.Toy(Shape.Oval(0, 0, 8, 8), Copper, 3, 4, .5f);
    }

    private static void BronzeCrest(SKCanvas c)
    {
        using (var shield = Shape.Move(Shape.Svg(Marks.Shield), 0, 0, 1.62f, 1.5f)) c.Toy(shield, Copper, 5, 9, .3f);
        using var star = Shape.Star(0, -3, 17, 8.5f, 5, 3);
        c.Toy(star, Palette.Cream, 3.4f);
    }

    private static void SilverCrest(SKCanvas c)
    {
        Wings(c, Palette.Snow, 1);
        using (var shield = Shape.Move(Shape.Svg(Marks.Shield), 0, 0, 1.34f, 1.42f)) c.Toy(shield, Palette.Steel, 5, 8, .4f);
        using var star = Shape.Star(0, -3, 16, 8, 5, 3);
        c.Toy(star, Palette.Blue, 3.2f, 0, .4f);
    }

    private static void GoldCrest(SKCanvas c)
    {
        using (var crown = Shape.Svg("M-34,22 L-42,-16 L-20,-2 L0,-30 L20,-2 L42,-16 L34,22 C12,28 -12,28 -34,22Z")) c.Toy(crown, Palette.Gold, 5, 9, .3f);
        foreach (var (x, y) in new[] { (-42f, -19f), (0f, -33f), (42f, -19f) }) c.Toy(Shape.Oval(x, y, 6, 6), Palette.Gold, 3.6f);
        c.Toy(Shape.Oval(0, 10, 8, 9), Palette.Red, 3.4f, 0, .8f);
        foreach (float x in new[] { -20f, 20f }) c.Toy(Shape.Oval(x, 11, 5, 5.4f), Palette.Blue, 2.8f, 0, .8f);
    }

    private static void LightCrest(SKCanvas c)
    {
        for (int i = -3; i <= 3; i++)
            c.At(0, 10, 1, () => c.Toy(Shape.Round(1.5f, (-5, -20), (0, i % 2 == 0 ? -55 : -47), (5, -20)), Palette.Yellow, 2.6f, 3), i * 22);
        Wings(c, Palette.Snow with { Line = Palette.Gold.Line }, .95f);
        c.At(0, 3, .78f, () => GoldCrest(c));
    }

    private static void Wings(SKCanvas c, Tone t, float size)
    {
        foreach (bool flip in new[] { false, true })
            c.At(0, 0, size, () => c.Toy(Shape.Svg("M14,-2 C20,-20 34,-30 49,-30 C47,-22 49,-18 47,-12 C45,-8 45,-4 42,0 C39,5 37,9 31,12 C26,15 20,16 14,15Z"), t, 4.4f, 6), 0, flip);
    }
}
