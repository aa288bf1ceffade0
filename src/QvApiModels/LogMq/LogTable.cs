/*
 * Numbers the log's destinations independently of LogType: League is 3 here but 7 to 9 there.
 */
namespace QvApiModels.LogMq;

/// <summary>Where a log entry is filed.</summary>
public enum LogTable
{
    None = 0,
    GuildRaid = 1,
    GuildWar = 2,
    League = 3,
    AdventField = 4,
    AdventRaid = 5,
    Campaign = 6,
    SkyIsland = 7,
    ChallengeTower = 8,
    MiniGame = 9,
    TopHonor = 10,
    Invalid = 11,
    Advertisement = 12,
}
