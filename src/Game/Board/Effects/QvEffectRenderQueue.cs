using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>
/// Keeps an effect in front of, behind or level with a graphic of the interface, whichever canvas that is on, and hides the effect
/// while the graphic is not drawn. Without a target it follows the nearest graphic above it.
/// </summary>
public sealed class QvEffectRenderQueue : Component
{
    [Bind] private RenderType _type;
    [Bind] private Graphic? _target;
    [Bind] private int _queueOffset;

    public enum RenderType
    {
        FRONT = 0,
        BACK = 1,
        SAME = 2,
    }

    public void SetTarget(Graphic? graphic)
    {
        _target = graphic;
        ForceUpdate();
    }

    public void ForceUpdate()
    {
        if (_target == null) _target = FindTarget();
        if (_target == null) return;
        var own = GameObject.GetOrAdd<Canvas>();
        own.Enabled = _target.IsActiveAndEnabled;
        own.SortingOrder = OrderOf(_target.GameObject, own) + _queueOffset + _type switch
        {
            RenderType.FRONT => 1,
            RenderType.BACK => -1,
            _ => 0,
        };
    }

    protected override void OnLateFrame() => ForceUpdate();

    /// <summary>The effect's own canvas does not count: following itself, it would climb a step every frame.</summary>
    private static int OrderOf(GameObject target, Canvas own)
    {
        for (var above = target; above != null; above = above.Parent)
        {
            var canvas = above.Get<Canvas>();
            if (canvas != null && canvas != own && canvas.OverridesSorting) return canvas.SortingOrder;
        }

        return 0;
    }

    private static bool IsEffect(Graphic graphic) => graphic is Particles or RibbonGraphic;

    private Graphic? FindTarget()
    {
        for (var above = GameObject.Parent; above != null; above = above.Parent)
        {
            var graphic = above.Get<Graphic>();
            if (graphic != null && !IsEffect(graphic)) return graphic;
        }

        return null;
    }
}
