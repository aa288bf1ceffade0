using ContentBuilder.Art;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>A figure as it stands, for sprites and posters.</summary>
internal static class Likeness
{
    /// <summary>With the feet at (0, 0).</summary>
    public static void Whole(SKCanvas c, Hero person) => Still(c, HeroRig.Build(person));

    /// <inheritdoc cref="Whole(SKCanvas, Hero)"/>
    public static void Whole(SKCanvas c, Monster monster) => Still(c, monster.ToPuppet());

    /// <summary>Head and shoulders in a disc that fills the icons' box of 100 x 100.</summary>
    public static void Face(SKCanvas c, Hero person) => InDisc(c, Palette.Of(person.Element), () => c.At(0, 0, .66f, () => FromTheFace(c, person)));

    /// <summary>With the middle of the face at (0, 0), and a giant no larger than others.</summary>
    public static void FromTheFace(SKCanvas c, Hero person) => c.At(-3, (108 * person.Frame.High) + 42, 1 / person.Grow, () => Whole(c, person));

    /// <summary>A monster is mostly face, so the disc shows all but its feet.</summary>
    public static void Face(SKCanvas c, Monster monster) =>
        InDisc(c, Palette.Stone, () => c.At(0, 58, 98 / monster.Size.Height / monster.Grow, () => Still(c, monster.ToPuppet())));

    private static void InDisc(SKCanvas c, Tone tone, Action paint)
    {
        using var disc = Shape.Oval(0, 0, 50, 50);
        c.Toy(disc, tone with { Light = SKColors.White, Base = Ink.Mix(tone.Light, SKColors.White, .45f), Shade = tone.Light }, 3);
        c.Inside(disc, paint);
    }

    /// <summary>Any figure, with the feet at (0, 0).</summary>
    public static void Still(SKCanvas c, Puppet puppet)
    {
        puppet.Freeze();
        using var picture = new FigurePicture(puppet, MathF.Abs(c.TotalMatrix.ScaleX) * 1.2f, new MoveBook([]));
        picture.Draw(c, "idle", 0);
    }
}
