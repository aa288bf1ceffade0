using QvEngine.Drawing;

namespace QvEngine.Input;

/// <summary>Catches touches in its object's rectangle and shows nothing.</summary>
public sealed class TouchArea : Graphic
{
    public TouchArea() => CatchesTouches = true;

    /// <inheritdoc />
    protected internal override void Draw(DrawList list) { }
}
