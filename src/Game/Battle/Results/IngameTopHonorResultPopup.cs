using Game.Services.Texts;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Results;

/// <summary>After a match for the top honour.</summary>
public sealed class IngameTopHonorResultPopup : PointResultPopup
{
    public void UpdateView(TopHonorType type, bool win, int point, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        Show(win, heroes);
        string key = type == TopHonorType.TopHonorTournament ? "Top_Honor_Tournament_Result" : win ? "Top_Honor_League_Result_Win" : "Top_Honor_League_Result_Lose";
        ShowPoints(LocalText.GetStringFormat(key, point));
        if (win) Title.SetAnnihilateWinTitle();
        else Title.SetBattleOverTitle();
    }
}
