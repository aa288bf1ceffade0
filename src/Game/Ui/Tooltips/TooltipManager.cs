using System.Numerics;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Ui.Tooltips;

/// <summary>
/// Small panels that explain what the player pressed. Show one first, then put it beside the thing with <see cref="SetPosition"/>. In a
/// scene without a layer for them nothing happens.
/// </summary>
public sealed class TooltipManager : Component
{
    private TooltipView? _view;

    public void OnInitialize(IScene scene) => OnSceneChange(scene);

    public void OnSceneChange(IScene scene) => _view = scene.GetSceneView()?.GetTooltipView();

    /// <summary>The name of a value, above the finger.</summary>
    public void ShowNameHeroStatTooltip(StatType statType)
    {
        if (_view != null) _view.ShowNameHeroStatTooltip(statType);
    }

    public void ShowNameTooltip(string name, TooltipPivotType pivotType)
    {
        if (_view != null) _view.ShowName(name, pivotType);
    }

    public void ShowNameTitleBodyTooltip(string name, string title, string body, TooltipPivotType pivotType, TextAlign bodyAlign, float bodyMaxWidth)
    {
        if (_view != null) _view.ShowNameTitleBody(name, title, body, pivotType, bodyAlign, bodyMaxWidth);
    }

    public void ShowBlockColor(TooltipPivotType pivotType)
    {
        if (_view != null) _view.ShowBlockColor(pivotType);
    }

    public void ShowUnitInfo(UnitDataBase unit, TooltipPivotType pivotType)
    {
        if (_view != null) _view.ShowUnitInfo(unit, pivotType);
    }

    public void ShowStageEffectInfo(IReadOnlyList<int> ids, TooltipPivotType pivotType)
    {
        if (_view != null) _view.ShowStageEffectInfo(ids, pivotType);
    }

    /// <param name="position">On the screen, as <see cref="Transform.Position"/> of the thing that was pressed.</param>
    public void SetPosition(Vector2 position)
    {
        if (_view != null) _view.SetPosition(position);
    }

    public void HideTooltip()
    {
        if (_view != null) _view.Close();
    }
}
