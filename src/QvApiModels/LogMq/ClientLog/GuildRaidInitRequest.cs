using QvApiModels.LogMq.Common;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A message for the operations log that carries a client's report.</summary>
public sealed class GuildRaidInitRequest : BaseLog
{
    public LogInit? LogInit { get; set; }
    public long GuildId { get; set; }
    public int AttackCount { get; set; }
    public int RaidBossId { get; set; }
}
