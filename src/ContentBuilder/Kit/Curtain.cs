using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>The left half of a theatre's curtain, 128 x 320, tied back with a golden rope. Its mirrored twin hangs on the right.</summary>
internal static class Curtain
{
    public static void Paint(SKCanvas c, Tone cloth)
    {
        using var folds = Shape.Svg("M4,4 L122,4 C118,92 92,168 50,204 C62,240 74,280 76,314 C50,320 26,314 4,316Z");
        c.Drop(folds, 4, .35f);
        c.Toy(folds, cloth, 3, 14);
        c.Inside(folds, () =>
        {
            foreach (float x in new[] { 26f, 52f, 78f, 102f })
            {
                string fold = $"M{x},0 C{x},90 {x * .7f + 8},164 {x * .3f + 18},206 C{x * .5f + 16},246 {x * .62f + 10},286 {x * .62f + 8},326";
                c.Line(fold, cloth.Deep.Fade(.6f), 7, 2.5f);
                c.At(-6, 0, 1, () => c.Line(fold, cloth.Light.Fade(.65f), 4, 1.5f));
            }
            Brush.Edge(c, folds, Palette.Ink.Fade(.3f), -4, 0, 6);
        });
        c.Line("M11,202 C22,212 36,212 52,202", Palette.Gold.Line, 13);
        c.Line("M11,202 C22,212 36,212 52,202", Palette.Gold.Base, 7.4f);
        c.Toy(Shape.Round(4, (38, 208), (54, 208), (58, 240), (34, 240)), Palette.Gold, 2.8f, 5);
        c.Toy(Shape.Oval(46, 206, 9, 9), Palette.Gold, 2.8f, 0, .6f);
    }
}
