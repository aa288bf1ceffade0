using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Goods piled up for a shop window, in a box of about 200 x 150 round (0, 0).</summary>
internal static class Heap
{
    private static readonly (float X, float Y, float Scale, float Turn)[] Places =
        [(0, -6, 1.1f, 0), (-62, 22, .7f, -12), (62, 22, .7f, 12), (-50, -36, .6f, -18), (52, -36, .6f, 18)];

    /// <summary>The first icon is the largest, in the middle; the second and third lie before it, two more behind.</summary>
    public static void Draw(SKCanvas c, params string[] icons)
    {
        c.Halo(0, 0, 96, Palette.Sun, .8f);
        c.Flat(Shape.Oval(0, 52, icons.Length == 1 ? 48 : 86, 12), Palette.Ink.Fade(.25f), 5);
        foreach (int i in new[] { 3, 4, 0, 1, 2 }.Where(i => i < icons.Length))
            c.At(Places[i].X, Places[i].Y, Places[i].Scale, () => IconBook.Paint(c, icons[i]), Places[i].Turn);
        foreach (var (x, y, size) in new[] { (-78f, -30f, 8f), (40f, -62f, 10f), (88f, -14f, 6f) })
            c.Flat(Shape.Star(x, y, size, size * .32f, 4, 1), SKColors.White);
    }
}
