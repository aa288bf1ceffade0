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

    private static void Slip(SKCanvas c, Tone t) => c.At(0, 25, 1, () =>
    {
        using var paper = Shape.Box(-44, -18, 88, 37, 8).Op(Shape.Join(Shape.Oval(-44, 0, 7, 7), Shape.Oval(44, 0, 7, 7)), SKPathOp.Difference);
        c.Toy(paper, t, 4.5f, 7);
        c.Line("M22,-11 L22,-6 M22,-1 L22,4 M22,9 L22,12", t.Line, 3.2f);
        c.Line("M-27,-4 L9,-4 M-27,7 L-3,7", Palette.Cream.Light, 5);
    }, -7);
}
