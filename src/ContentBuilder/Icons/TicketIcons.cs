using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>What opens a way for one try. What waits at its end rises behind the slip, so that no two look alike from afar.</summary>
internal static class TicketIcons
{
    public static void StairPass(SKCanvas c)
    {
        c.At(0, -9, .8f, () => PlaceIcons.Tower(c), 4);
        Slip(c, Palette.Blue);
    }

    public static void BalloonTicket(SKCanvas c)
    {
        c.Line("M-20,-8 L-13,18 M20,-8 L13,18", Palette.Wood.Line, 4);
        using var silk = Shape.Svg("M0,-49 C21,-49 33,-36 32,-21 C31,-8 20,0 14,8 L-14,8 C-20,0 -31,-8 -32,-21 C-33,-36 -21,-49 0,-49Z");
        c.Toy(silk, Palette.Red, 4.5f, 9);
        c.Inside(silk, () => c.Flat(Shape.Svg("M0,-49 C15,-40 15,-8 6,8 L-6,8 C-15,-8 -15,-40 0,-49Z"), Palette.Yellow.Base));
        c.Line("M-22,-22 C-22,-30 -19,-35 -14,-39", SKColors.White, 5);
        Slip(c, Palette.Green);
    }

    /// <summary>The raid's captain looks out of his diving bell.</summary>
    public static void RaidPass(SKCanvas c)
    {
        c.Toy(Shape.Box(-7, -49, 14, 12, 4), Palette.Gold, 3.6f);
        c.Toy(Shape.Oval(0, -12, 35, 31), Palette.Gold, 4.5f, 9);
        using var glass = Shape.Oval(0, -12, 23, 21);
        c.Toy(glass, Palette.Blue, 4, 7);
        c.Inside(glass, () =>
        {
            c.Toy(Shape.Oval(0, 0, 19, 17), Palette.Green, 3.2f, 5);
            foreach (int side in new[] { -1, 1 })
            {
                c.Toy(Shape.Oval(side * 9, -10, 7.5f, 8), Palette.Snow, 2.4f);
                c.Flat(Shape.Oval(side * 8, -8, 3.4f, 4), Palette.Blue.Line);
            }
        });
        c.Line("M-15,-23 C-12,-28 -8,-30 -4,-31", SKColors.White, 4.5f);
        foreach (int side in new[] { -1, 1 }) c.Toy(Shape.Oval(side * 29, -13, 3.6f, 3.6f), Palette.Cream, 1.8f);
        Slip(c, Palette.Red);
    }

    public static void LeagueChallenge(SKCanvas c)
    {
        c.At(0, -8, .82f, () => PlaceIcons.Trophy(c), 4);
        Slip(c, Palette.Purple);
    }

    private static void Slip(SKCanvas c, Tone t) => c.At(0, 25, 1, () =>
    {
        using var paper = Shape.Box(-44, -18, 88, 37, 8).Op(Shape.Join(Shape.Oval(-44, 0, 7, 7), Shape.Oval(44, 0, 7, 7)), SKPathOp.Difference);
        c.Toy(paper, t, 4.5f, 7);
        c.Line("M22,-11 L22,-6 M22,-1 L22,4 M22,9 L22,12", t.Line, 3.2f);
        c.Line("M-27,-4 L9,-4 M-27,7 L-3,7", Palette.Cream.Light, 5);
    }, -7);
}
