/*
 * Records one guild action, with separate ids for the user, the guild and the staff member.
 */
using QvApiModels.Guild.Enums;

namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class GuildLog
{
    public int PKey { get; set; }
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public long StaffId { get; set; }
    public GuildLogAction Action { get; set; }
    public string? Remark { get; set; }
    /// <summary>
    /// A plain number, independent of Action; nothing here keeps the two in step.
    /// </summary>
    public int LogType { get; set; }
    public string? LogTxId { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
