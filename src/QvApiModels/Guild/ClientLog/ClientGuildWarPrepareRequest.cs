/*
 * Opens the client's war log with LogInit and names the defender by user, guild and rank, where
 * the raid body names a boss.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Guild.ClientLog;

/// <summary>The body of POST /guild/client/log/guildwar/prepare.</summary>
public sealed class ClientGuildWarPrepareRequest
{
    public LogInit? LogInit { get; set; }
    public long GuildId { get; set; }
    public int AttackCount { get; set; }
    public long DefenceUserId { get; set; }
    public long DefenceGuildId { get; set; }
    public int DefenceRank { get; set; }
}
