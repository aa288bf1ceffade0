using System.Globalization;
using Game.Ui.Popups;
using Game.Ui.Rows;
using QvCore.Logics;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Results;

/// <summary>How the score of a floor came about: the sum, the player's best, and the parts.</summary>
public sealed class TowerScoreboardPopup : Popup
{
    [Bind] private Text _txtTotalScore;
    [Bind] private Text _txtHighScore;
    [Bind] private ScoreBoardListItem[] _lines;

    public void SetTowerDatas(TowerScore score)
    {
        var rules = MetaTableManager.ConstantRepository;
        Show(score.Score, score.Best,
        [
            ("Rank_Score_Result_Desc_Victory", Logics.ChallengeTower.GetScoreStars(rules, score.Conditions[0], score.Conditions[1], score.Conditions[2])),
            ("Advent_Score_Result_Desc_Turn", Logics.ChallengeTower.GetScoreClearTurn(rules, score.Turns)),
            ("Advent_Score_Result_Desc_Combo", Logics.ChallengeTower.GetScoreMaxMatchCombo(rules, score.Combo)),
            ("Advent_Score_Result_Desc_Heal", Logics.ChallengeTower.GetScoreHeal(rules, int.CreateSaturating(score.Heal))),
            ("Advent_Score_Result_Desc_Power", Logics.ChallengeTower.GetScoreDeckBattlePower(rules, score.Power)),
        ]);
    }

    /// <summary>For a win in the parade, of which the server has told how much the difficulty and the turns bring.</summary>
    public void SetAdventDatas(long currentScore, long highScore, long difficultyScore, long turnScore, int combo, long heal)
    {
        var rules = MetaTableManager.ConstantRepository;
        Show(currentScore, highScore,
        [
            ("Advent_Score_Result_Desc_Difficulty", difficultyScore),
            ("Advent_Score_Result_Desc_Turn", turnScore),
            ("Advent_Score_Result_Desc_Combo", Logics.ChallengeTower.GetScoreMaxMatchCombo(rules, combo)),
            ("Advent_Score_Result_Desc_Heal", Logics.ChallengeTower.GetScoreHeal(rules, int.CreateSaturating(heal))),
        ]);
    }

    private void Show(long score, long best, (string Title, long Points)[] parts)
    {
        _txtTotalScore.Value = Write(score);
        _txtHighScore.Value = Write(Math.Max(score, best));
        Slots.Fill(_lines, parts, static (line, part) => line.SetData(part.Title, Write(part.Points)));
    }

    private static string Write(long score) => score.ToString("N0", CultureInfo.InvariantCulture);
}
