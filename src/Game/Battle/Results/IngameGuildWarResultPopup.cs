using Game.Services.Texts;
using QvApiModels.Guild.War;
using QvApiModels.Hero;

namespace Game.Battle.Results;

/// <summary>After an attack in a war of guilds. Whoever has taken only some of the defenders has won points, too, and nobody cheers for none.</summary>
public sealed class IngameGuildWarResultPopup : PointResultPopup
{
    public void UpdateView(BattleResultResponse res, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        Show(isWon: res.VictoryPoints > 0, heroes);
        ShowPoints(LocalText.GetStringFormat("Guild_War_Earn_Point", res.VictoryPoints));
        if (res.IsClear) Title.SetAnnihilateWinTitle();
        else Title.SetBattleOverTitle();
    }
}
