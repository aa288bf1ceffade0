using System.Numerics;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// Shows only what lies inside its object: all below it is cut to the rectangle, or to the shape of the object's own image.
/// Canvases below with an order of their own are not cut.
/// </summary>
public sealed class Mask : DrawScope
{
    private Sprite? _shape;

    /// <summary>
    /// Cuts to the picture of the object's <see cref="Image"/>, which may be switched off itself. It costs much more than a rectangle.
    /// </summary>
    public bool UsesShape { get; set; }

    internal override void EnterChildren(DrawList list)
    {
        var world = Transform.WorldMatrix;
        var rect = Transform.Rect;
        bool isUpright = world.M12 == 0 && world.M21 == 0;
        _shape = UsesShape && GameObject.Graphic is Image image ? image.Sprite : isUpright ? null : Sprite.White;
        list.PushClip(BoundsOf(world, rect));
        if (_shape is not null) list.BeginLayer(StepKind.BeginLayer);
    }

    internal override void LeaveChildren(DrawList list)
    {
        if (_shape is not null)
        {
            list.BeginLayer(StepKind.BeginShape);
            list.Sprite(_shape, Transform.WorldMatrix, Transform.Rect, Color.White);
            list.EndLayer();
            list.EndLayer();
        }

        list.PopClip();
    }

    internal override bool Shows(Vector2 point) => Transform.Contains(point);

    /// <summary>The smallest upright rectangle of the screen round a turned one.</summary>
    internal static Rect BoundsOf(in Matrix3x2 world, Rect rect)
    {
        Vector2 a = Vector2.Transform(rect.Min, world), b = Vector2.Transform(rect.Max, world);
        Vector2 c = Vector2.Transform(new Vector2(rect.X, rect.MaxY), world), d = a + b - c;
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }
}
