using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class GuildRaidUpdateRequest : BaseLog
{
    public bool IsClear { get; set; }
    public int TurnCount { get; set; }
    public int MonsterId { get; set; }
    public int MonsterLevel { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public long AdditiveDamageF2 { get; set; }
}
