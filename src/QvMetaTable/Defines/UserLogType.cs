namespace QvMetaTable.Defines;

/// <summary>What an entry in a player's log is about.</summary>
public enum UserLogType
{
    Campaign = 0,
    Guild = 1,
    SkyIsland = 2,
    GuildRaid = 3,
    Expedition = 4,
    GuildWar = 5,
    ChallengeTower = 6,
    BlockCombo = 7,
    LeagueWar = 8,
    BlockDestruction = 9,
}
