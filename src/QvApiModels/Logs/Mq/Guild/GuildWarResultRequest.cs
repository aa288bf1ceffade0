/*
 * Reports a user's attack and defence counts against an opponent in one guild war season.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildWarResultRequest : BaseGuildLog
{
    public override int TypeCode => LogType.GUILD_WAR_RESULT;

    public long GuildId { get; set; }
    public long UserId { get; set; }
    public long Season { get; set; }
    public long OpponentUserId { get; set; }
    public int AttackCount { get; set; }
    public int DefenceCount { get; set; }

    /// <summary>
    /// The names passed include the inherited TraceId and RequestedAt, but neither TypeCode nor
    /// Region, which stay readable as properties.
    /// </summary>
    public override string ToString() => TextForm.WithBlanks(
        this, nameof(GuildId), nameof(UserId), nameof(Season), nameof(OpponentUserId), nameof(AttackCount), nameof(DefenceCount), nameof(TraceId),
        nameof(RequestedAt));
}
