namespace QvApiModels.Guild.Ranking;

/// <summary>How the settling of a guild's ranking went, in a server's own records.</summary>
public enum GuildSettleStatus
{
    Undefined = 0,
    Deleted = 1,
    Fail = 2,
    Success = 3,
}
