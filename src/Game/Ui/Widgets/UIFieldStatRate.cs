/*
 * Writes five rates of a battlefield as percentages on labels, and lists them with their names in
 * a tooltip when the optional button is tapped. UpdateView looks the rates up and fills the
 * labels; the tooltip takes its numbers from those labels, so it repeats what was last drawn.
 */
using System.Globalization;
using System.Numerics;
using Game.Services.Texts;
using Game.Ui.Tooltips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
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

    /// <summary>Where the values stand without words, a tap tells them.</summary>
    [Bind] private Button? _btn;

    protected override void OnStarted()
    {
        if (_btn != null) _btn.Clicked += OnClick_Explain;
    }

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

    private void OnClick_Explain()
    {
        const float Width = 440;
        (string Key, Text Value)[] lines =
            [("Stat_Atk", _txtAttack), ("Stat_Def", _txtDefence), ("Stat_Hp", _txtHp), ("Guild_Duel_Field_Mana", _txtMp), ("Guild_Duel_Field_Weakest", _txtTargeting)];
        // Each line joins a translated name to the label's finished text, percent sign included,
        // so nothing is rounded twice.
        string body = string.Join('\n', lines.Select(static line => $"{LocalText.GetString(line.Key)}: {line.Value.Value}"));
        TooltipManager.ShowNameTitleBodyTooltip(LocalText.GetString("Top_Honor_Field_Gain"), "", body, TooltipPivotType.Up, TextAlign.Center, Width);
        // Moves the tooltip from the view's position by half its height: 40 high means 20 less in
        // y.
        TooltipManager.SetPosition(Transform.Position - new Vector2(0, Transform.Size.Y / 2));
    }

    /// <summary>
    /// Rates are fractions: 0.125 becomes 12.5%, and 0.12344 becomes 12.34%. The invariant culture
    /// keeps the decimal point the same in every language.
    /// </summary>
    private static string Percent(float rate) => string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(rate * 100, 2)}%");
}
