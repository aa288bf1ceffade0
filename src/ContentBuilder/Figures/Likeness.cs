using ContentBuilder.Art;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Moves;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>A person as they stand, for sprites and posters.</summary>
internal static class Likeness
{
    /// <summary>With the feet at (0, 0).</summary>
    public static void Whole(SKCanvas c, Hero person)
    {
        var puppet = HeroRig.Build(person);
        puppet.Moves.Clear();
        using var picture = new FigurePicture(puppet, MathF.Abs(c.TotalMatrix.ScaleX) * 1.2f, new MoveBook([]));
        picture.Draw(c, "idle", 0);
    }

    /// <summary>Head and shoulders in a disc that fills the icons' box of 100 x 100.</summary>
    public static void Face(SKCanvas c, Hero person)
    {
        const float Scale = .66f;
        Tone tone = Palette.Of(person.Element);
        using var disc = Shape.Oval(0, 0, 50, 50);
        c.Toy(disc, tone with { Light = SKColors.White, Base = Ink.Mix(tone.Light, SKColors.White, .45f), Shade = tone.Light }, 3);
        c.Inside(disc, () => c.At(-2, ((108 * person.Frame.High) + 42) * Scale, Scale, () => Whole(c, person)));
    }
}
