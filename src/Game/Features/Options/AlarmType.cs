namespace Game.Features.Options;

/// <summary>What a player can be told about while the game is closed.</summary>
public enum AlarmType
{
    Notice_Event = 1,
    Evening_Alarm,

    /// <summary>All that follow.</summary>
    Content,
    ApRecovered,
    LeagueWar,
    GuildRaid,
    SkyIsland,
    ChallengeTower,
    Expedition,
}
