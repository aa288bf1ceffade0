/*
 * Reports the boss, the team and the state of a raid at its start. AdventRaidUpdateRequest repeats
 * Level to MaxCombo but not the advent, boss or team, which leaves the fields of BaseLog, such as
 * LogTraceId, to tie the two together.
 */
using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class AdventRaidInitRequest : BaseLog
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
}
