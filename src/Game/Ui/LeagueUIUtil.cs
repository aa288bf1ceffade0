using Game.Services.Texts;
using LeagueApi = QvApiModels.League;

namespace Game.Ui;

/// <summary>What leagues are called.</summary>
public static class LeagueUIUtil
{
    public static string GetLeagueName(LeagueApi.LeagueType league) => league switch
    {
        LeagueApi.LeagueType.BRONZE => LocalText.GetString("League_War_League_BronzeLeague"),
        LeagueApi.LeagueType.SILVER => LocalText.GetString("League_War_League_SilverLeague"),
        LeagueApi.LeagueType.GOLD => LocalText.GetString("League_War_League_GoldLeague"),
        LeagueApi.LeagueType.DIA => LocalText.GetString("League_War_League_DiaLeague"),
        LeagueApi.LeagueType.MASTER => LocalText.GetString("League_War_League_MasterLeague"),
        _ => "리그없음",
    };

    /// <summary>The tables count champions as a league of their own.</summary>
    public static string GetLeagueName(QvMetaTable.Defines.LeagueType league) =>
        league == QvMetaTable.Defines.LeagueType.Champion ? LocalText.GetString("Event_League_Tier_5") : GetLeagueName((LeagueApi.LeagueType)((int)league - 1));
}
