using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>What hangs on a fighter as long as a status effect lasts: the mark of its icon as a toy of its own, with the icon's arrow.</summary>
internal static class StatusSigns
{
    private const float Outline = 6;
    private const float MarkScale = 1.62f;

    /// <summary>In a box of 100 x 100.</summary>
    /// <param name="arrow">1 for what grows, -1 for what fails, 0 for all others.</param>
    public static void Draw(SKCanvas c, string mark, Tone tone, int arrow = 0)
    {
        float scale = arrow == 0 ? MarkScale + .2f : MarkScale;
        using var sign = Shape.Move(Shape.Svg(mark), 0, 0, scale, scale, arrow == 0 ? 0 : -10, arrow == 0 ? 0 : -6);
        sign.FillType = SKPathFillType.EvenOdd;
        c.Toy(sign, tone, Outline, 8, .5f);
        if (arrow == 0) return;
        using var pointer = Shape.Move(Shape.Svg(Marks.Up), 0, 0, 1.05f, 1.05f * arrow, 25, 22);
        c.Rim(pointer, SKColors.White, 13);
        c.Toy(pointer, arrow > 0 ? Palette.Green : Palette.Red, 4.5f, 6);
    }

    /// <summary>A bubble in which nothing can be said.</summary>
    public static void Mute(SKCanvas c)
    {
        c.Toy(Shape.Svg("M-30,-38 L30,-38 C40,-38 46,-32 46,-22 L46,8 C46,18 40,24 30,24 L-6,24 L-26,44 L-24,24 L-30,24 C-40,24 -46,18 -46,8 L-46,-22 C-46,-32 -40,-38 -30,-38Z"), Palette.Cream, Outline, 9);
        c.Line("M-16,-22 L16,8 M16,-22 L-16,8", Palette.Purple.Line, 17);
        c.Line("M-16,-22 L16,8 M16,-22 L-16,8", Palette.Purple.Base, 8.5f);
    }
}
