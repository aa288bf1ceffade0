/*
 * Holds in one flat row the fields that AdventRaidInitRequest and AdventRaidUpdateRequest carry
 * apart. Level, Hp, MaxHp, Turn and MaxCombo occur in both messages but have one place here, so a
 * row shows a single state of them.
 */
using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerAdventRaidLog : AdminLogBase
{
    public int AdventId { get; set; }
    public long SeasonId { get; set; }
    public string? Difficulty { get; set; }
    public int AttackCount { get; set; }
    public List<long>? HeroIds { get; set; }
    public int HelperId { get; set; }
    public int AdventBossId { get; set; }
    public int AdventBossListId { get; set; }
    public int Level { get; set; }
    public long Hp { get; set; }
    public long MaxHp { get; set; }
    public long Turn { get; set; }
    public int MaxCombo { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public long Restore { get; set; }
}
