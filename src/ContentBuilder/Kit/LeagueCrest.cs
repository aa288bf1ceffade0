using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>The crests of the leagues as large as a hand, for the moment of promotion: the small ones of <see cref="Emblems"/> in all their splendour.</summary>
internal static class LeagueCrest
{
    private const string Shield = "M0,-38 C13,-31 26,-29 37,-30 C40,12 24,37 0,50 C-24,37 -40,12 -37,-30 C-26,-29 -13,-31 0,-38Z";

    public static IEnumerable<Picture> All => Emblems.Leagues.Select(static (league, step) =>
        new Picture($"league_emblem_{league.Name}", 400, 380, c => c.At(200, 200, 3, () => Draw(c, league.Tone, step))) { IsCutOut = true });

    private static void Draw(SKCanvas c, Tone t, int step)
    {
        foreach (bool left in new[] { false, true })
        {
            if (step >= 2) c.At(0, 0, 1, () => Wing(c, step >= 4 ? Palette.Gold : Palette.Snow), 0, left);
            if (step >= 1) c.At(0, 0, 1, () => Laurel(c, step >= 3 ? Palette.Gold : Palette.Green), 0, left);
        }

        Field(c, t);
        using (var star = Shape.Star(0, 5, 21, 10.5f, 5, 2.4f)) c.Drop(star, 2.4f, .5f);
        Star(c, 5, 21);
        if (step >= 3) Crown(c, t, step);
        if (step >= 4) Ribbon(c, step == 5 ? Palette.Yellow : Palette.Red);
    }

    private static void Field(SKCanvas c, Tone t)
    {
        using var shield = Shape.Svg(Shield);
        c.Toy(shield, t, 1.7f, 5, .3f);
        using var rim = Shape.Move(shield, 0, 4, .87f, .87f);
        c.Rim(rim, t.Deep.Fade(.6f), 1);
        using var field = Shape.Move(shield, 0, 4, .76f, .76f);
        c.Toy(field, t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 1.2f, 4);
        c.Inside(field, () =>
        {
            // A quiet sunburst, and one half in the light.
            for (int i = 0; i < 12; i++) c.At(0, 5, 1, () => c.Flat(Shape.Round(1, (0, 0), (-5, -60), (5, -60)), t.Light.Fade(.24f)), i * 30);
            c.Flat(Shape.Box(0, -50, 60, 110, 0), t.Deep.Fade(.28f));
            c.Line("M-24,-20 C-27,0 -20,20 -10,30", SKColors.White.Fade(.5f), 2.2f, .6f);
        });
        foreach (var (x, y) in new[] { (-32f, -24.5f), (32f, -24.5f), (0f, -31.5f), (-27.5f, 15f), (27.5f, 15f), (0f, 44f) }) c.Toy(Shape.Oval(x, y, 2.2f, 2.2f), Palette.Gold, .9f, 0, .8f);
    }

    /// <summary>Cut like a gem: each point has a bright and a dark side.</summary>
    private static void Star(SKCanvas c, float y, float r)
    {
        using var star = Shape.Star(0, y, r, r * .5f, 5, 2.2f);
        c.Toy(star, Palette.Gold, 1.6f, 3);
        c.Inside(star, () =>
        {
            for (int i = 0; i < 5; i++)
                c.At(0, y, 1, () =>
                {
                    c.Flat(Shape.Round(.5f, (0, 0), (0, -r), (-r * .3f, -r * .4f)), Palette.Gold.Light.Fade(.95f));
                    c.Flat(Shape.Round(.5f, (0, 0), (0, -r), (r * .3f, -r * .4f)), Palette.Gold.Shade.Fade(.75f));
                }, i * 72);
            c.Flat(Shape.Oval(-r * .3f, y - (r * .34f), r * .16f, r * .1f), SKColors.White.Fade(.9f), .6f);
        });
    }

    private static void Wing(SKCanvas c, Tone t)
    {
        foreach (var (turn, length, width) in new[] { (64f, 38f, 5.6f), (50f, 46f, 6.4f), (36f, 52f, 7f), (22f, 54f, 7f) })
            c.At(22, 14, 1, () =>
            {
                c.Toy(Shape.Svg(FormattableString.Invariant($"M{-width},0 C{-width * 1.3f},{-length * .5f} {-width * .6f},{-length * .9f} {width * .5f},{-length} C{width * 1.4f},{-length * .7f} {width * 1.3f},{-length * .3f} {width},0Z")), t, 1.5f, 4);
                c.Line(FormattableString.Invariant($"M0,-4 Q{-width * .2f},{-length * .5f} {width * .3f},{-length * .8f}"), t.Deep.Fade(.45f), .9f);
            }, turn);
        c.Toy(Shape.Svg("M18,22 C18,4 28,-8 40,-10 C44,2 38,20 24,28Z"), t, 1.5f, 4);
    }

    private static void Laurel(SKCanvas c, Tone t)
    {
        c.Line("M6,53 C30,50 44,34 47,12", t.Line, 2.4f);
        foreach (var (x, y, turn) in new[] { (12f, 53f, 66f), (24f, 48.5f, 52f), (34f, 41f, 36f), (41f, 31f, 22f), (46f, 20f, 8f) })
            foreach (float side in new[] { -24f, 34f })
                c.At(x, y, .9f, () =>
                {
                    c.Toy(Shape.Svg("M0,0 C-5,-5 -5,-11 0,-16 C5,-11 5,-5 0,0Z"), t, 1.3f, 2.4f);
                    c.Line("M0,-2 L0,-12", t.Deep.Fade(.6f), .8f);
                }, turn + side);
    }

    private static void Crown(SKCanvas c, Tone t, int step)
    {
        using var crown = Shape.Move(Shape.Svg(Marks.Crown), 0, 0, 1.12f, .98f, 0, -41);
        c.Drop(crown, 2, .4f);
        c.Toy(crown, Palette.Gold, 1.7f, 4, .3f);
        var b = crown.Bounds;
        c.Toy(Shape.Box(b.Left + 3, b.Bottom - 6, b.Width - 6, 5, 2.4f), Palette.Gold with { Base = Palette.Gold.Light }, 1.1f);
        foreach (var (x, y) in new[] { (b.Left + 1, b.Top + 5), (b.MidX, b.Top - 1), (b.Right - 1, b.Top + 5) }) c.Toy(Shape.Oval(x, y, 3, 3), Palette.Gold, 1.2f, 0, .8f);
        foreach (float x in new[] { -.3f, 0, .3f }) c.Toy(Shape.Oval(b.MidX + (x * b.Width), b.Bottom - 3.6f, x == 0 ? 3.2f : 2.3f, x == 0 ? 3.2f : 2.3f), x == 0 ? step == 5 ? Palette.Blue : Palette.Red : t, .9f, 0, .8f);
    }

    private static void Ribbon(SKCanvas c, Tone t)
    {
        foreach (bool left in new[] { false, true }) c.At(0, 0, 1, () => c.Toy(Shape.Round(1.4f, (16, 40), (38, 44), (33, 49), (37, 56), (16, 53)), t with { Base = t.Shade }, 1.4f, 3), 0, left);
        using var band = Shape.Svg("M-24,38 C-8,45 8,45 24,38 L25,51 C8,57 -8,57 -25,51Z");
        c.Toy(band, t, 1.5f, 3, .2f);
        foreach (float x in new[] { -11f, 0, 11f }) c.Flat(Shape.Star(x, x == 0 ? 49.3f : 47.8f, 4, 2, 5, .6f), Palette.Cream.Light);
    }
}
