namespace QvApiModels.Guild.Ranking;

public enum GuildSettleStatus
{
    Undefined = 0,
    Deleted = 1,
    Fail = 2,
    Success = 3,
}
