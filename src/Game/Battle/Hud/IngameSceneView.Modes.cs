/*
 * Hands what only some modes have to the widgets of the battle's screen: the tower's stars, the
 * name of a floor's condition and the tie breaker. The texts come in as keys and are looked up
 * here. The bar with the name and the tie breaker are only switched on by these methods, not off.
 */
using Game.Battle.Effects;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <content>What only some modes have.</content>
public sealed partial class IngameSceneView
{
    [Bind] private UIStageEffectController _stageEffectController;
    [Bind] private GameObject _magicNameBar;
    [Bind] private Text _txtMagicName;
    [Bind] private GameObject _tieBreaker;
    [Bind] private Text _tieBreakerTxt;

    public UIStageEffectController StageEffectController => _stageEffectController;

    public void ShowStar(int place, TowerStar star)
    {
        _achieveStar.SetStarOn(place, star.IsOn);
        _achieveStar.SetLabel(place, LocalText.GetString(star.LabelKey));
        _achieveStar.SetNumber(place, star.Number);
    }

    /// <summary>The condition of a floor keeps its name beside its sign.</summary>
    public void SetChallengeTowerMagicName(string textKey)
    {
        // An empty key leaves the bar and its text untouched.
        if (textKey.Length == 0) return;
        _txtMagicName.Value = LocalText.GetString(textKey);
        _magicNameBar.SetActive(true);
    }

    /// <param name="value">The share by which all damage has grown.</param>
    public void SetTieBreaker(int turn, float value)
    {
        _tieBreaker.SetActive(true);
        // The share becomes a percentage for the text: 0.5 is passed on as 50.
        _tieBreakerTxt.Value = $"{LocalText.GetString("TieBreaker_Title")}\n{LocalText.GetStringFormat("TieBreaker_Body", turn, value * 100)}";
    }
}
