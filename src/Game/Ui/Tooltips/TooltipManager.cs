using System.Numerics;
using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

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

    /// <summary>Who a monster is, and what it gathers mana for.</summary>
    public void ShowMonster(MonsterData monster, TooltipPivotType pivotType)
    {
        const float BodyWidth = 300;
        string name = LocalText.GetString(monster.StrName);
        if (GameService.Instance.MetaTableManager.MonsterCustomRepository.Get(monster.Id).ManaSkill is not { Data: var skill })
        {
            ShowNameTooltip(name, pivotType);
            return;
        }

        string title = LocalText.GetStringFormat("Skill_Name_Monster_Tooltip", LocalText.GetString(skill.StrName));
        ShowNameTitleBodyTooltip(name, title, LocalText.GetString(skill.StrDesc), pivotType, TextAlign.Center, BodyWidth);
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

    /// <param name="position">In the layer of the tooltips.</param>
    public void SetLocalPosition(Vector2 position)
    {
        if (_view != null) _view.SetLocalPosition(position);
    }

    /// <param name="position">From the tooltip's anchor.</param>
    public void SetAnchoredPosition(Vector2 position)
    {
        if (_view != null) _view.SetAnchoredPosition(position);
    }

    public void HideTooltip()
    {
        if (_view != null) _view.Close();
    }
}
