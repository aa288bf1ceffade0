using System.Numerics;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// Paints its object and all below it once and then shows that picture: for grounds, panels and pages behind a popup, where many layers
/// lie over each other and nothing moves. Call <see cref="Repaint"/> after a change. The object may move, fade and grow meanwhile.
/// </summary>
public sealed class StillLayer : DrawScope
{
    private Texture? _picture;
    private FrameRenderer? _renderer;
    private float _pixelsPerUnit;
    private Rect _area;
    private Matrix3x2 _fromPainted;

    /// <summary>Paints anew when it is next drawn.</summary>
    public void Repaint() => Drop();

    /// <inheritdoc />
    protected internal override void OnHidden() => Drop();

    internal override bool DrawInstead(DrawList list)
    {
        var world = Transform.WorldMatrix;
        if (_picture is null || !ReferenceEquals(_renderer, list.Renderer) || _pixelsPerUnit != list.PixelsPerUnit)
        {
            if (!Matrix3x2.Invert(world, out _fromPainted)) return true;
            Drop();
            (_renderer, _pixelsPerUnit) = (list.Renderer, list.PixelsPerUnit);
            _area = WholePixels(Mask.BoundsOf(world, Transform.Rect), list);
            _picture = new Texture(GameObject.Name, list.Renderer.Paint(GameObject, _area, _pixelsPerUnit)) { HasSmallerCopies = false };
        }

        list.Quad(_picture, _fromPainted * world, _area, new Rect(0, 0, _picture.Width, _picture.Height), Color.White);
        return true;
    }

    /// <summary>The picture's pixels have to meet those of the screen, or it would look blurred.</summary>
    private Rect WholePixels(Rect bounds, DrawList list)
    {
        var from = list.ToPixel(new Vector2(bounds.X, bounds.MaxY));
        var to = list.ToPixel(new Vector2(bounds.MaxX, bounds.Y));
        (from, to) = (new Vector2(MathF.Floor(from.X), MathF.Floor(from.Y)), new Vector2(MathF.Ceiling(to.X), MathF.Ceiling(to.Y)));
        var corner = (new Vector2(from.X, to.Y) - list.MiddlePixel) / list.PixelsPerUnit;
        return new Rect(corner.X, -corner.Y, (to.X - from.X) / list.PixelsPerUnit, (to.Y - from.Y) / list.PixelsPerUnit);
    }

    private void Drop()
    {
        _picture?.Dispose();
        _picture = null;
    }
}
