/*
 * Numbers the guild messages, whose TypeCode overrides return these constants. Codes are unique
 * only within this service: 1 also occurs in other LogType classes. The values 7 to 10 are
 * unassigned.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>The type codes of the guild service's log messages.</summary>
public static class LogType
{
    public const int STATUS_TRANSIENT = 1;
    public const int GUILD_WAR_PREPARE = 2;
    public const int GUILD_WAR_UPDATE = 3;
    public const int GUILD_WAR_RESULT = 4;
    public const int GUILD_WAR_HISOTRY = 5;
    public const int GUILD_WAR_MATCH_POOL = 6;
    public const int GUILD_RAID_CLEAR = 11;
    public const int GUILD_RAID_FAIL = 12;
    public const int GUILD_HISTORY = 13;
    public const int GUILD_RANK_REWARD = 14;
    public const int GUILD_RAID_HISTORY = 15;
    public const int GUILD_WAR_CONTIRUBITION_LOG = 16;
}
