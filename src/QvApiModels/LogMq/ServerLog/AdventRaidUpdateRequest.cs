using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class AdventRaidUpdateRequest : BaseLog
{
    public bool IsClear { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public long Restore { get; set; }
    public int Level { get; set; }
    public long Hp { get; set; }
    public long MaxHp { get; set; }
    public long Turn { get; set; }
    public int MaxCombo { get; set; }
}
