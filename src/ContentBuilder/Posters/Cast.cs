using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>Puts figures (<see cref="Troupe"/>) and things into a picture by their names. At a scale of 1 a hero or a boss is about 220 high.</summary>
internal static class Cast
{
    /// <summary>Figures look to the right, unless they are flipped.</summary>
    public static void Figure(this SKCanvas c, string name, float x, float scale = 1, bool flip = false, float y = 0)
    {
        c.Ground(x, y, 110 * scale, .28f);
        c.At(x, y, scale, () => Alone(c, name), flip: flip);
    }

    /// <summary>Without a shadow, with its feet at (0, 0).</summary>
    public static void Alone(SKCanvas c, string name)
    {
        var puppet = Puppet(name);
        c.At(0, 0, 1 / puppet.Grow, () => Likeness.Still(c, puppet));
    }

    /// <summary>The same at a moment of one of its movements.</summary>
    public static void Acting(SKCanvas c, string name, string movement, float seconds, MoveBook moves)
    {
        var puppet = Puppet(name);
        using var picture = new FigurePicture(puppet, MathF.Abs(c.TotalMatrix.ScaleX) * 1.2f, moves);
        c.At(0, 0, 1 / puppet.Grow, () => picture.Draw(c, movement, seconds));
    }

    /// <summary>In a disc that fills the icons' box.</summary>
    public static void Face(SKCanvas c, string name)
    {
        if (Troupe.Person(name) is { } person) Likeness.Face(c, person);
        else Likeness.Face(c, Troupe.Monster(name));
    }

    public static void Thing(this SKCanvas c, string icon, float x, float y, float scale = 1, float turn = 0) =>
        c.At(x, y, scale, () => IconBook.Paint(c, icon), turn);

    /// <summary>A thing that stands on the ground.</summary>
    public static void Standing(this SKCanvas c, string icon, float x, float scale = 1, float y = 0)
    {
        c.Ground(x, y - 2, 90 * scale, .28f);
        c.Thing(icon, x, y - (44 * scale), scale);
    }

    /// <summary>A thing that floats in its own light.</summary>
    public static void Shining(this SKCanvas c, string icon, float x, float y, float scale = 1, float turn = 0)
    {
        c.Halo(x, y, 84 * scale, Palette.Sun, .8f);
        c.Thing(icon, x, y, scale, turn);
    }

    public static Puppet Puppet(string name) => Troupe.Person(name) is { } person ? HeroRig.Build(person) : Troupe.Monster(name).ToPuppet();
}
