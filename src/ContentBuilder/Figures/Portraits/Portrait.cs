using ContentBuilder.Art;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Figures.Portraits;

/// <summary>One size of portrait. It brings its own ground, and its corners are as round as the window of a hero's frame.</summary>
/// <param name="Name">Its word in the names of sprites.</param>
/// <param name="Size">In units of the canvas.</param>
/// <param name="ChinLine">The share of its height that belongs to the head. Stars, bars and name plates cover what is below.</param>
internal sealed record Portrait(string Name, SKSize Size, float ChinLine)
{
    public static readonly Portrait Large = new("li", new(130, 170), .8f);
    public static readonly Portrait Medium = new("mi", new(100, 100), .92f);
    public static readonly Portrait Thumbnail = new("thumbnail", new(128, 128), .92f);

    public void Paint(SKCanvas c, Sitting sitting, Bust bust, Tone ground, int stars) => OnGround(c, ground, stars, () =>
    {
        var (x, y, scale) = bust.Fit(Size, ChinLine);
        c.At(x, y, scale, () =>
        {
            c.Ground(0, 0, 110, .25f);
            sitting.DrawLit(c, 1.3f);
        });
    });

    /// <summary>For a place in a ranking that nobody holds yet.</summary>
    public void PaintNobody(SKCanvas c) => OnGround(c, Palette.Stone, Heroes.Hero.PlainStars, () => c.At(Size.Width / 2, Size.Height / 2, Size.Width / 100, () =>
    {
        c.Toy(Shape.Oval(0, 58, 38, 32), Palette.Navy, 2.4f);
        c.Toy(Shape.Oval(0, -4, 31, 30), Palette.Navy, 2.4f);
        c.Line("M-10,-12 C-10,-25 11,-25 11,-12 C11,-4 0,-5 0,4 M0,15 L0,15.1", Palette.Cream.Base, 7);
    }));

    private void OnGround(SKCanvas c, Tone ground, int stars, Action paint)
    {
        using var window = Shape.Box(.5f, .5f, Size.Width - 1, Size.Height - 1, 10);
        c.Inside(window, () =>
        {
            CardGrade.Ground(c, SKRect.Create(Size), ground, stars);
            paint();
        });
    }
}
