using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>The library's volumes, one for each kind of story.</summary>
internal static class Books
{
    public static void Draw(SKCanvas c, Tone cover, Element mark)
    {
        c.At(0, 0, 1, () =>
        {
            using var back = Shape.Box(-34, -42, 76, 90, 9);
            c.Drop(back, 4, .35f);
            c.Toy(back, cover with { Light = cover.Shade, Base = cover.Deep, Shade = cover.Deep }, 4, 4);
            c.Toy(Shape.Box(-30, -40, 68, 82, 6), Palette.Cream, 2.4f, 4);
            foreach (float y in new[] { 33f, 37f }) c.Line($"M-26,{y} L34,{y}", Palette.Cream.Deep, 1.6f);
            using var front = Shape.Box(-38, -46, 74, 76, 9);
            c.Toy(front, cover, 4, 8, .5f);
            c.Inside(front, () => c.Flat(Shape.Box(-38, -46, 13, 76, 0), cover.Deep.Fade(.6f)));
            foreach (float y in new[] { -32f, 14f }) c.Toy(Shape.Box(-39, y, 15, 7, 3), Palette.Gold, 1.8f, 2);
            using var plate = Shape.Oval(6, -9, 23, 23);
            c.Toy(plate, Palette.Gold, 2.6f, 5);
            c.At(6, -9, .38f, () => Blocks.Draw(c, mark));
        }, -5);
    }

    /// <summary>A frame for a picture that lies below it and reaches 6 units under its rim.</summary>
    public static void PictureRim(SKCanvas c, SKRect r)
    {
        using var build = new SKPathBuilder(Shape.Box(r.Left, r.Top, r.Width, r.Height, 24)) { FillType = SKPathFillType.EvenOdd };
        using var window = Shape.Box(r.Left + 9, r.Top + 9, r.Width - 18, r.Height - 18, 16);
        build.AddPath(window);
        using var rim = build.Detach();
        c.Inside(window, () => Brush.Edge(c, window, Palette.Ink.Fade(.4f), 0, 4, 5));
        c.Toy(rim, Palette.Cream, 2.8f, 5);
    }
}
