using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>A swallow that glides over the town, seen from the side.</summary>
internal static class Bird
{
    private static readonly Tone Back = Palette.Blue with { Light = SKColor.Parse("#8FB6F2"), Base = SKColor.Parse("#5A86DA"), Shade = SKColor.Parse("#4568BE") };

    public static void Glide(SKCanvas c)
    {
        using var farWing = Shape.Svg("M2,-6 C10,-30 30,-40 48,-42 C42,-24 30,-6 14,2Z");
        using var tail = Shape.Svg("M-18,2 L-48,-8 L-36,3 L-47,14 L-16,9Z");
        using var body = Shape.Svg("M-24,4 C-12,-10 16,-14 30,-6 C36,-4 40,0 44,3 C36,6 32,12 20,15 C4,19 -14,14 -24,4Z");
        using var breast = Shape.Svg("M-8,9 C6,4 24,4 34,4 C30,10 22,14 12,14 C2,15 -4,13 -8,9Z");
        using var nearWing = Shape.Svg("M14,-4 C2,-26 -18,-40 -40,-44 C-38,-26 -22,-4 -2,4Z");
        c.Toy(farWing, Back with { Base = Back.Shade }, 4, 5);
        c.Toy(tail, Back, 4, 5);
        c.Toy(body, Back, 4, 6);
        c.Flat(breast, Palette.Cream.Light);
        c.Toy(nearWing, Back, 4, 6);
        c.Flat(Shape.Oval(28, -1, 3, 3.4f), Palette.Ink);
    }
}
