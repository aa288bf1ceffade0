using System.Globalization;
using Game.Ui.Popups;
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
        (string Title, uint Part)[] parts =
        [
            ("Rank_Score_Result_Desc_Victory", Logics.ChallengeTower.GetScoreStars(rules, score.Conditions[0], score.Conditions[1], score.Conditions[2])),
            ("Advent_Score_Result_Desc_Turn", Logics.ChallengeTower.GetScoreClearTurn(rules, score.Turns)),
            ("Advent_Score_Result_Desc_Combo", Logics.ChallengeTower.GetScoreMaxMatchCombo(rules, score.Combo)),
            ("Advent_Score_Result_Desc_Heal", Logics.ChallengeTower.GetScoreHeal(rules, int.CreateSaturating(score.Heal))),
            ("Advent_Score_Result_Desc_Power", Logics.ChallengeTower.GetScoreDeckBattlePower(rules, score.Power)),
        ];
        _txtTotalScore.Value = Write(score.Score);
        _txtHighScore.Value = Write(Math.Max(score.Score, score.Best));
        for (int i = 0; i < _lines.Length; i++) _lines[i].SetData(parts[i].Title, Write(parts[i].Part));
    }

    private static string Write(long score) => score.ToString("N0", CultureInfo.InvariantCulture);
}
