using SkiaSharp;

namespace ContentBuilder.Figures.Puppets;

/// <summary>
/// A place where a figure turns. It is given as the figure is painted: upright, with arms and legs hanging straight. How the figure then
/// stands comes from the joints' turns and shifts. Units are those of all figures: feet at (0, 0), y downwards, a hero about 200 high.
/// </summary>
internal sealed class Joint(string name, Joint? parent, float x, float y)
{
    public string Name => name;

    public Joint? Parent => parent;

    public SKPoint Place => new(x, y);

    /// <summary>Degrees against the clock: a hanging arm of 90 points to the right, where the figure looks.</summary>
    public float Turn { get; set; }

    public SKPoint Shift { get; set; }

    /// <summary>A part that swings by itself when the figure moves.</summary>
    public Sway? Sway { get; set; }

    public float StandingTurn => Turn + (parent?.StandingTurn ?? 0);

    /// <summary>From where something was painted to where it is when the figure stands.</summary>
    public SKMatrix Stand
    {
        get
        {
            var own = SKMatrix.CreateTranslation(Shift.X, Shift.Y).PreConcat(SKMatrix.CreateRotationDegrees(-Turn, x, y));
            return parent is null ? own : parent.Stand.PreConcat(own);
        }
    }
}
