using System.Numerics;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Emitters;

/// <summary>What lines and trails share: a sprite that is bent along points, from its left edge at the first to its right edge at the last.</summary>
public abstract class RibbonGraphic : Graphic
{
    /// <summary>Without one nothing is drawn.</summary>
    public Sprite? Sprite { get; set; } = Sprite.White;

    public Blend Blend { get; set; }

    /// <summary>In the object's own units.</summary>
    public float Thickness { get; set; } = 10;

    /// <summary>Factor of the thickness, from the first point (0) to the last (1).</summary>
    public Curve? Shape { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    private protected void Draw(DrawList list, ReadOnlySpan<Vector2> points, in Matrix3x2 space)
    {
        if (Sprite is null || Color.A <= 0 || Thickness <= 0) return;
        var look = new RibbonLook(Thickness * Ribbon.ScaleOf(Transform.WorldMatrix), StartColor * Color, EndColor * Color, Blend, Shape);
        Ribbon.Draw(list, Sprite, points, space, look, Effect);
    }
}
