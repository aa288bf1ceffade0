using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// Something visible in its object's rectangle. An object carries at most one. Objects are drawn in tree order, canvas by canvas.
/// </summary>
public abstract class Graphic : Component
{
    /// <summary>Tints the picture; its opacity counts as well.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether a touch in the rectangle ends here. It does so at any opacity.</summary>
    public bool CatchesTouches { get; set; }

    /// <summary>A filter such as grey, flash, dissolve or scroll; null for none.</summary>
    public Effect? Effect { get; set; }

    /// <summary>After an error the graphic is drawn no more.</summary>
    internal bool HasFailed { get; set; }

    /// <summary>Adds what is to be seen to the frame's list. Called only while the graphic is active and may be visible.</summary>
    protected internal abstract void Draw(DrawList list);
}
