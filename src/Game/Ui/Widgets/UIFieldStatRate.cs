using System.Globalization;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>What a battlefield adds to the opponents' strength: attack, defence, health, mana, and how often the weakest is aimed at.</summary>
public sealed class UIFieldStatRate : ContentViewBase
{
    [Bind] private Text _txtAttack;
    [Bind] private Text _txtDefence;
    [Bind] private Text _txtHp;
    [Bind] private Text _txtMp;
    [Bind] private Text _txtTargeting;

    /// <summary>A field that no table knows changes nothing.</summary>
    public void UpdateView(StatRateType rateType)
    {
        if (MetaTableManager.FieldUnitStatRateRepository.Get(rateType) is not { } rates) return;
        _txtAttack.Value = Percent(rates.FieldUnitStatRateAtk);
        _txtDefence.Value = Percent(rates.FieldUnitStatRateDef);
        _txtHp.Value = Percent(rates.FieldUnitStatRateHp);
        _txtMp.Value = Percent(rates.FieldUnitStatRateMaxMana);
        _txtTargeting.Value = Percent(rates.FieldUnitHpLowestTargetingProb);
    }

    private static string Percent(float rate) => string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(rate * 100, 2)}%");
}
