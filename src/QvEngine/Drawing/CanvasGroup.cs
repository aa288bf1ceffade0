namespace QvEngine.Drawing;

/// <summary>Opacity and touches of an object and all below it, whatever canvases they stand on.</summary>
[Layouts.EveryElement]
public sealed class CanvasGroup : DrawScope
{
    private bool _hasLayer;

    /// <summary>0..1. At 0 nothing is drawn, but touches are still caught.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>False: touches go through the whole group as if it were not there.</summary>
    public bool CatchesTouches { get; set; } = true;

    /// <summary>False: buttons and the like below do not react. They still catch the touch.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>
    /// True: a half transparent group lets through what is behind it, but no part of it shows through another one. It costs a layer while
    /// the group fades: good for popups, too much for every mark in a battle.
    /// </summary>
    public bool FadesAsOne { get; set; }

    internal override void Enter(DrawList list)
    {
        if (!FadesAsOne || list.GroupAlpha >= 1) return;
        list.BeginLayer(StepKind.BeginLayer, list.GroupAlpha);
        list.GroupAlpha = 1;
        _hasLayer = true;
    }

    internal override void Leave(DrawList list)
    {
        if (_hasLayer) list.EndLayer();
        _hasLayer = false;
    }
}
