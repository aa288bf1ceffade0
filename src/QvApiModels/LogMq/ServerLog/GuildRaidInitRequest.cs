using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class GuildRaidInitRequest : BaseLog
{
    public long Cycle { get; set; }
    public long GuildId { get; set; }
    public long AttackCount { get; set; }
    public int RaidBossId { get; set; }
    public int RaidBossLevel { get; set; }
    public int MonsterId { get; set; }
    public int MonsterLevel { get; set; }
}
