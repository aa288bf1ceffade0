namespace QvApiModels.Auth;

/// <summary>The modes that can be closed for maintenance one by one.</summary>
public enum ServiceMaintenanceEnums
{
    Campaign = 0,
    ChallengeTower = 1,
    LeagueWar = 2,
    Expedition = 3,
    SkyIsland = 4,
    GuildRaid = 5,
    Advent = 6,
    GuildWar = 7,
}
