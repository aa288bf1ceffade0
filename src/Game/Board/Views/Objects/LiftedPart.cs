using QvEngine;
using QvEngine.Drawing;

namespace Game.Board.Views.Objects;

/// <summary>
/// A place inside a block whose children are drawn on another canvas, over all neighbours. They follow it in every frame. The numbers
/// of all counters are lifted, so that they make one batch instead of breaking the blocks' batch apart.
/// </summary>
public sealed class LiftedPart : Component
{
    private CanvasGroup? _lifted;
    private CanvasGroup? _fade;

    protected override void OnShown()
    {
        if (_lifted == null) return;
        _lifted.GameObject.SetActive(true);
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        if (_lifted == null) return;
        _lifted.Transform.WorldMatrix = Transform.WorldMatrix;
        if (_fade != null) _lifted.Alpha = _fade.Alpha;
    }

    protected override void OnHidden()
    {
        if (_lifted != null) _lifted.GameObject.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        if (_lifted != null) _lifted.GameObject.Destroy();
    }

    public void LiftOnto(Canvas canvas)
    {
        if (_lifted != null) return;
        _fade = GameObject.GetInParents<CanvasGroup>();
        _lifted = new GameObject(GameObject.Name, canvas.GameObject).Add<CanvasGroup>();
        _lifted.Transform.Size = Transform.Size;
        _lifted.GameObject.SetActive(IsActiveAndEnabled);
        while (GameObject.ChildCount > 0) GameObject.Child(0).SetParent(_lifted.GameObject);
        OnLateFrame();
    }
}
