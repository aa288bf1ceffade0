/*
 * Reports progress in a war battle, with LogEnemy where the raid body has LogGuildRaid.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Guild.ClientLog;

/// <summary>The body of POST /guild/client/log/guildwar/update.</summary>
public sealed class ClientGuildWarUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
