using System.Globalization;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>The sign of a condition that a stage puts on the battle, and the turns until it acts.</summary>
public sealed class UIStageEffect : ContentViewBase
{
    private const string CollapseFx = "Fx/fx_ingame_stage_effect/fx_stage_collapse/fx_stage_collapse_countdown";

    [Bind] private Image _icon;
    [Bind] private GameObject _turnBg;
    [Bind] private Text _turnNum;
    [Bind] private GameObject _lastTurnBg;

    /// <summary>Row of stage_effect_data.</summary>
    [NotInLayout]
    public int Id { get; private set; }

    public void Set(int id)
    {
        Id = id;
        var skill = MetaTableManager.PassiveSkillCustomRepository.Get(MetaTableManager.StageEffectRepository.GetOrThrow(id).PassiveSkillId);
        _icon.Sprite = AtlasService.GetUISkillIcon(skill.Data.IconName);
        var counted = Array.Find(skill.Functions, static function => function.Data is
        {
            FunctionTiming: FunctionTiming.WaveStartAndTurnStart or FunctionTiming.WaveStartAndTurnEnd or FunctionTiming.TurnStart or FunctionTiming.TurnEnd,
            FunctionTimingValue: > 1,
        });
        SetLeftTurn(counted?.Data.FunctionTimingValue ?? 0);
    }

    /// <param name="turn">0 for a condition that counts none.</param>
    public void SetLeftTurn(int turn)
    {
        _turnBg.SetActive(turn > 0);
        _turnNum.Value = turn.ToString(CultureInfo.InvariantCulture);
        _lastTurnBg.SetActive(turn == 1);
    }

    /// <summary>A turn is over: where the ground will cave in, some of it comes down already.</summary>
    public void EndTurn()
    {
        if (MetaTableManager.StageEffectRepository.Get(Id)?.StageEffectType != StageEffectType.Collapse) return;

        // Behind the keys and counters, which one reads at this very moment.
        if (GameObject.GetInParents<Canvas>() is var canvas && canvas != null) LayoutLibrary.Load(CollapseFx).Create(canvas.GameObject).MoveToBack();
    }

    /// <summary>The warning of the last turn goes while the condition acts.</summary>
    public void Activate(bool active) => _lastTurnBg.SetActive(!active);
}
