using System.Globalization;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Results;

/// <summary>How the score of a win over a parade's leader came about.</summary>
public sealed class AdventScoreboardPopup : Popup
{
    [Bind] private Text _txtTotal;
    [Bind] private Text _txtBest;
    [Bind] private GameObject _goNewBest;
    [Bind] private Text _txtDifficulty;
    [Bind] private Text _txtTurn;
    [Bind] private Text _txtCombo;
    [Bind] private Text _txtHeal;
    [Bind] private Text _txtAttackCount;
    [Bind] private GameObject _goTurn;
    [Bind] private GameObject _goAttackCount;

    /// <param name="highScore">The best one before this battle.</param>
    public void SetDatas(long currentScore, long highScore, long difficultyScore, long turnScore, long comboScore, long healScore, long attackCount)
    {
        _goNewBest.SetActive(currentScore > highScore);
        _txtTotal.Value = Write(currentScore);
        _txtBest.Value = Write(Math.Max(currentScore, highScore));
        _txtDifficulty.Value = Write(difficultyScore);
        _txtTurn.Value = Write(turnScore);
        _txtCombo.Value = Write(comboScore);
        _txtHeal.Value = Write(healScore);
        _txtAttackCount.Value = Write(attackCount);
        // Not every season counts these.
        _goTurn.SetActive(turnScore != 0);
        _goAttackCount.SetActive(attackCount != 0);
    }

    private static string Write(long score) => score.ToString("N0", CultureInfo.InvariantCulture);
}
