/*
 * Reports a guild's rank and the reward data tied to it for one user, with the time held as a
 * number.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildRankRewardRequest : BaseGuildLog
{
    public override int TypeCode => LogType.GUILD_RANK_REWARD;

    public long UserId { get; set; }
    public long GuildId { get; set; }
    public long EpochTime { get; set; }
    public long GuildRank { get; set; }
    public long RewardDataId { get; set; }

    /// <summary>
    /// TraceId and RequestedAt come from the base class and are named explicitly to join this
    /// message's own values.
    /// </summary>
    public override string ToString() => TextForm.WithBlanks(
        this, nameof(GuildId), nameof(UserId), nameof(EpochTime), nameof(GuildRank), nameof(RewardDataId), nameof(TraceId), nameof(RequestedAt));
}
