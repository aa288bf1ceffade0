using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Stone with a lit plane at the upper left, a dark one at the lower right and a few pits.</summary>
internal static class Boulder
{
    public static void Draw(SKCanvas c, Tone t, float line, float round, params (float X, float Y)[] points)
    {
        using var rock = Shape.Round(round, points);
        c.Toy(rock, t, line);
        var b = rock.Bounds;
        c.Inside(rock, () =>
        {
            c.Flat(Shape.Round(3, (b.Left - 4, b.Top - 4), (b.Left + (b.Width * .7f), b.Top - 4), (b.Left + (b.Width * .46f), b.Top + (b.Height * .24f)), (b.Left + (b.Width * .16f), b.Top + (b.Height * .5f)), (b.Left - 4, b.Top + (b.Height * .46f))), t.Light.Fade(.42f), .6f);
            c.Flat(Shape.Round(3, (b.Right + 4, b.Top + (b.Height * .4f)), (b.Right + 4, b.Bottom + 4), (b.Left + (b.Width * .3f), b.Bottom + 4), (b.Left + (b.Width * .76f), b.Top + (b.Height * .74f))), t.Deep.Fade(.3f), .6f);
            foreach (var (x, y) in new[] { (.72f, .3f), (.8f, .38f), (.24f, .66f) }) c.Flat(Shape.Oval(b.Left + (b.Width * x), b.Top + (b.Height * y), 3.4f, 2.6f), t.Deep.Fade(.45f));
        });
    }
}
