/*
 * Closes the client's war log: an update's two parts plus whether the battle was cleared.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Guild.ClientLog;

/// <summary>The body of POST /guild/client/log/guildwar/result.</summary>
public sealed class ClientGuildWarResultRequest
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
