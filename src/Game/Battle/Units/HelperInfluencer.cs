using System.Collections;
using System.Numerics;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Data;
using Game.Services;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Units;

/// <summary>
/// The helper in one battle. The player's combos fill his gauge, which turns into special blocks, and he has boosts that the player can fire as long
/// as his supplies last.
/// </summary>
public sealed class HelperInfluencer : Influencer
{
    private const float GaugePerCombo = 10;

    private readonly IngameStageManager _battle;
    private readonly HelperDataManager.Helper _helper;
    private readonly UIHelperUnit _helperUI;
    private readonly IDisposable[] _registrations;
    private readonly int[] _useCount;

    /// <summary>What he has brought. Answers of the server meanwhile count for the next battle.</summary>
    private readonly int[] _maxCount;
    private float _bonusGauge;
    private int _lastCombo;

    public HelperInfluencer(IngameStageManager battle, HelperDataManager.Helper helper)
    {
        (_battle, _helper) = (battle, helper);
        _maxCount = Array.ConvertAll(helper.Boosts, static boost => boost.Count);
        _useCount = new int[_maxCount.Length];
        _helperUI = battle.Show.CreateHelperView();
        _helperUI.Initialize(helper);
        var bus = battle.Match3GameSystem.MessageDelivery;
        _registrations =
        [
            bus.RegistReceiver<QVMsgSuccessEndTurn>(_ => OnStartUserInput()),
            bus.RegistReceiver<QVMsgComboIncrease>(combo => AddGaugePerCombo(combo.MatchComboCount)),
            bus.RegistReceiver<QVMsgEndMatchBlocks>(match =>
            {
                if (match.IsSuccessMatch) AddGaugePerCombo(match.MatchComboCount);
            }),
        ];
        battle.EventManager.AddEvent(EventClassType.InGame, HudEvents.SelectBoost, OnClickBoost);
        battle.EventManager.AddEvent(EventClassType.InGame, HudEvents.ShowBoostTooltip, OnShowBoostTooltip);
    }

    /// <summary>What his boosts have taken from the enemies, as a number below 0.</summary>
    public long Damage { get; private set; }

    public long Recovery { get; private set; }

    private int NeedGaugeAmount => _helper.BonusBlock?.NeedGaugeAmount ?? 0;

    public override void Clear()
    {
        foreach (var registration in _registrations) registration.Dispose();
        _battle.EventManager.RemoveEvent(HudEvents.SelectBoost, OnClickBoost);
        _battle.EventManager.RemoveEvent(HudEvents.ShowBoostTooltip, OnShowBoostTooltip);
    }

    /// <summary>Spends the gauge on as many blocks as it is worth.</summary>
    public bool MakeSpecialBlocks(out int makeCount, out Vector2 uiMakePosition, out BlockType blockType, out BlockTypeExt blockTypeExt)
    {
        (makeCount, uiMakePosition, blockType, blockTypeExt) = (0, _helperUI.GetPositionOfMaking(), BlockType.None, BlockTypeExt.None);
        if (NeedGaugeAmount <= 0 || _bonusGauge < NeedGaugeAmount) return false;
        makeCount = (int)(_bonusGauge / NeedGaugeAmount);
        (blockType, blockTypeExt) = _helper.GetBonusBlockProperty();
        AccumulateBonusGaugeValue(-NeedGaugeAmount * makeCount);
        return true;
    }

    /// <summary>Counts what his boosts do from now on.</summary>
    public void ClearProp() => Damage = Recovery = 0;

    /// <returns>Whether the player was choosing whom a boost is for, and is no more.</returns>
    public bool EndsChoice() => _helperUI.OnClick_Escape();

    /// <summary>Whether the boost cannot be used any more.</summary>
    public bool LimitUse(int slot) => slot < 0 || slot >= _maxCount.Length || _useCount[slot] >= _maxCount[slot];

    /// <summary>Counts a use and tells the server. Nobody waits for its answer.</summary>
    public void UseBoostSlot(int slot)
    {
        _useCount[slot]++;
        _helperUI.UpdateBoostCount(slot, _maxCount[slot] - _useCount[slot]);
        if (!_battle.Setting.IsOffline) _helper.UseSupplies(_battle.Mode, slot, _useCount[slot]);
    }

    /// <summary>Shows what a boost has done.</summary>
    public IEnumerator StartFx(string? fx, IReadOnlyList<HitInfo> hits)
    {
        foreach (var hit in hits)
        {
            if (hit.FunctionOutputs.FirstOrDefault() is FunctionDamage damage) Damage += damage.DeltaHp;
            if (hit.FunctionOutputs.FirstOrDefault() is FunctionHeal heal) Recovery += heal.DeltaHp;
        }

        yield return _battle.Show.Boost(fx, _helperUI, hits);
    }

    private void AccumulateBonusGaugeValue(float value)
    {
        _bonusGauge = Math.Max(0, _bonusGauge + value);
        UpdateGauge();
    }

    private void UpdateGauge() => _helperUI.UpdateProgressbarValue(_bonusGauge < NeedGaugeAmount ? _bonusGauge / NeedGaugeAmount : 1);

    private void OnStartUserInput()
    {
        _lastCombo = 0;
        UpdateGauge();
    }

    /// <summary>Every match counts, also one that has not raised the combo.</summary>
    private void AddGaugePerCombo(int comboCount)
    {
        int steps = Math.Max(comboCount - _lastCombo, 1);
        _lastCombo = comboCount;
        AccumulateBonusGaugeValue(GaugePerCombo * steps);
    }

    private void OnClickBoost(string text, long slot, long second, float third, float fourth)
    {
        if (!LimitUse((int)slot)) _helperUI.OnClickBoost((int)slot);
    }

    private void OnShowBoostTooltip(string text, long first, long second, float third, float fourth) =>
        _helperUI.ShowBonusGauge(_bonusGauge, NeedGaugeAmount);
}
