/*
 * Reports one guild action by combining the ids involved, an action code and a free remark with
 * the base message's trace data.
 */
using QvApiModels.Guild.Enums;

namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildLogRequest : BaseGuildLog
{
    public override int TypeCode => LogType.GUILD_HISTORY;

    public long GuildId { get; set; }
    public long UserId { get; set; }
    public long StaffId { get; set; }
    public GuildLogAction Action { get; set; }
    public string? Remark { get; set; }

    /// <summary>
    /// Base properties such as TraceId and Region are not among the names passed here.
    /// </summary>
    public override string ToString() => TextForm.WithBlanks(this, nameof(GuildId), nameof(UserId), nameof(StaffId), nameof(Action), nameof(Remark));
}
