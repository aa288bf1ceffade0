using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;

namespace Game.Battle.Hud;

/// <summary>The twenty canvases of a battle. Views and effects ask it for the one that they belong on; the battle closes and opens them to touches.</summary>
public sealed class UICanvas : Component
{
    private readonly Dictionary<CanvasLayer, Canvas> _canvases = new(20);

    /// <summary>Those that react to touches at all, as the layout has it.</summary>
    private readonly List<CanvasLayer> _touchable = new(20);
    private readonly List<UIFieldUnit> _fieldUnits = [];
    private FieldEnvironment? _field;

    public GameObject? LeftAnchorInHud => this[CanvasLayer.HUD].GameObject.Find("anchor_top_left");

    public GameObject? CenterAnchorInHud => this[CanvasLayer.HUD].GameObject.Find("anchor_top");

    public GameObject? RightAnchorInHud => this[CanvasLayer.HUD].GameObject.Find("anchor_top_right");

    public FieldEnvironment? Field => _field != null ? _field : _field = GameObject.GetInChildren<FieldEnvironment>();

    public Canvas this[CanvasLayer layer] => _canvases[layer];

    protected override void OnCreated()
    {
        foreach (var layer in Enum.GetValues<CanvasLayer>()) Register(layer);
    }

    protected override void OnDestroyed()
    {
        _canvases.Clear();
        _touchable.Clear();
    }

    public void SetEnableCanvas(CanvasLayer layer, bool enable) => this[layer].GameObject.SetActive(enable);

    /// <summary>Enemies are canvases of their own. Those who have fallen stay as they are.</summary>
    public void SetEnableTouch(CanvasLayer layer, bool enable)
    {
        if (!_touchable.Contains(layer)) throw new KeyNotFoundException($"The canvas {layer} takes no touches in the layout.");
        this[layer].TakesTouches = enable;
        if (layer != CanvasLayer.FieldUnit) return;
        _fieldUnits.Clear();
        this[layer].GameObject.GetAllInChildren(_fieldUnits);
        foreach (var unit in _fieldUnits)
            if (unit.IsActiveAndEnabled && !unit.IsDead) unit.Raycaster.TakesTouches = enable;
    }

    /// <summary>All canvases that react to touches but for some.</summary>
    public void SetEnableTouchAll(bool enable, params ReadOnlySpan<CanvasLayer> excluded)
    {
        foreach (var layer in _touchable)
            if (!excluded.Contains(layer)) SetEnableTouch(layer, enable);
    }

    /// <summary>The ground trembles, and everybody on it.</summary>
    public void Shake(float width, float seconds)
    {
        if (Field != null) Field.Transform.Shake(width, seconds);
        for (var layer = CanvasLayer.FieldUnitBack; layer <= CanvasLayer.FieldUnitStatus; layer += 100) this[layer].Transform.Shake(width, seconds);
    }

    private void Register(CanvasLayer layer)
    {
        string name = layer.ToString();
        var found = GameObject.Find(name);
        if (found == null) throw new InvalidOperationException($"Can't Find Canvas Object : {name}");
        var canvas = found.Get<Canvas>();
        if (canvas == null) throw new InvalidOperationException($"Can't Find Canvas : {name}");
        canvas.OverridesSorting = true;
        canvas.SortingOrder = (int)layer;
        _canvases[layer] = canvas;
        if (canvas.TakesTouches) _touchable.Add(layer);
        if (found.Get<UICanvasCover>() != null) SetEnableCanvas(layer, false);
    }
}
