/*
 * Opens the client's raid log with LogInit, where the update and result bodies carry LogUpdate
 * instead.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Guild.ClientLog;

/// <summary>The body of POST /guild/client/log/guildraid/prepare.</summary>
public sealed class ClientGuildRaidPrepareRequest
{
    public LogInit? LogInit { get; set; }
    public long GuildId { get; set; }
    public int AttackCount { get; set; }
    public int RaidBossId { get; set; }
}
