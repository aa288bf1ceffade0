/*
 * Reports progress in a raid, pairing the general update with the boss's own figures.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Guild.ClientLog;

/// <summary>The body of POST /guild/client/log/guildraid/update.</summary>
public sealed class ClientGuildRaidUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogGuildRaid? LogGuildRaid { get; set; }
}
