using QvEngine.Drawing;

namespace Game.Battle.Hud;

/// <summary>Lies over its neighbours, and says nothing before there are two to count.</summary>
public sealed class UIGuardianStack : UIStack
{
    private const int OrderAboveParent = 70;
    private const float Side = 50;

    private Canvas _uiCanvas = null!;
    private Canvas? _parentCanvas;

    public override void SetStack(int stack)
    {
        base.SetStack(stack);
        _uiCanvas.SortingOrder = (_parentCanvas != null ? _parentCanvas.SortingOrder : 0) + OrderAboveParent;
        _uiCanvas.Enabled = stack > 1;
    }

    protected override void OnCreated() => _uiCanvas = GameObject.GetOrAdd<Canvas>();

    protected override void OnShown()
    {
        _parentCanvas = GameObject.Parent != null ? GameObject.Parent.GetInParents<Canvas>() : null;
        Transform.AnchorMin = Transform.AnchorMax = Transform.Pivot = new(0.5f);
        Transform.SizeDelta = new(Side);
    }
}
