using QvEngine.Layouts;

namespace QvEngine.Animation.Emitters;

/// <summary>A number that is left to chance between two bounds. Layouts write "min max", or one number for a fixed value.</summary>
public readonly record struct Between(float Min, float Max)
{
    public Between(float value)
        : this(value, value)
    {
    }

    public float Pick() => Min == Max ? Min : Chance.Range(Min, Max);

    internal static Between Read(string text)
    {
        var bounds = LayoutValues.ReadVector2(text);
        return new Between(bounds.X, bounds.Y);
    }
}
