/*
 * Closes the client's raid log with the same two parts as an update, plus the outcome.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Guild.ClientLog;

/// <summary>The body of POST /guild/client/log/guildraid/result.</summary>
public sealed class ClientGuildRaidResultRequest
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogGuildRaid? LogGuildRaid { get; set; }
}
