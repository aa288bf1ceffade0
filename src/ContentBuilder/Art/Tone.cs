using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>
/// One material colour in five steps. Everything in the game is painted with a Tone, never with a bare colour,
/// so light and shade always drift the same way: light towards warm yellow, shade towards violet.
/// </summary>
internal sealed record Tone(SKColor Light, SKColor Base, SKColor Shade, SKColor Deep, SKColor Line)
{
    /// <summary>Derives all steps from one colour. Good for hair, cloth, wood; hand-tune only the five elements.</summary>
    public static Tone Of(string hex)
    {
        var c = SKColor.Parse(hex);
        return new Tone(
            Ink.Mix(Ink.Shift(c, 58, .10f, 1.04f, +13), Palette.Sun, .10f),
            c,
            Ink.Shift(c, 275, .10f, 1.04f, -11),
            Ink.Shift(c, 275, .17f, 1.00f, -22),
            Ink.Shift(c, 275, .22f, .82f, -100));
    }

    /// <summary>Skin keeps warm: shade drifts to coral instead of violet, and the outline to soft brown.</summary>
    public static Tone Skin(string hex)
    {
        var c = SKColor.Parse(hex);
        c.ToHsl(out _, out _, out var l);
        var coral = SKColor.Parse("#E8705A");
        return new Tone(
            Ink.Mix(c, SKColor.Parse("#FFF1DA"), l > 55 ? .5f : .22f), c, Ink.Mix(Ink.Shift(c, 10, .2f, 1, -5), coral, .14f),
            Ink.Mix(Ink.Shift(c, 5, .3f, 1, -14), coral, .2f), l > 55 ? SKColor.Parse("#8C4636") : SKColor.Parse("#4E2630"));
    }
}
