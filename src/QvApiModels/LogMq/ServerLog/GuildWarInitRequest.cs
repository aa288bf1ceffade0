using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class GuildWarInitRequest : BaseLog
{
    public long Season { get; set; }
    public long GuildId { get; set; }
    public long AttackCount { get; set; }
    public long DefenceUserId { get; set; }
    public long DefenceGuildId { get; set; }
    public string? DefenceState { get; set; }
}
