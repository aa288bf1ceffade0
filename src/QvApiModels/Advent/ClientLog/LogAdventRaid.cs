/*
 * Turns the boss's figures into one fragment of a CSV row, with matching header and filler.
 */
using QvApiModels.Logs.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>The advent's boss, reported in place of a list of enemies.</summary>
public sealed class LogAdventRaid : LogCsv
{
    public int RaidBossId { get; set; }
    public int RaidBossListId { get; set; }
    public int RaidBossLevel { get; set; }
    public long BossHp { get; set; }
    public long BossMaxHp { get; set; }
    public long BossTakeDamage { get; set; }
    public long BossTakeDeltaHp { get; set; }
    public long BossSkillUse { get; set; }
    public long BossManaRecovery { get; set; }

    /// <summary>
    /// The names must keep the order of ToValue, or figures land under the wrong heading. The index
    /// is ignored, so every call gives the same nine names.
    /// </summary>
    public string ToKey(int index) =>
        "RaidBossId,RaidBossListId,RaidBossLevel,BossHp,BossMaxHp,BossTakeDamage,BossTakeDeltaHp,BossSkillUse,BossManaRecovery";

    public string ToValue() => CsvText.Join(
        ",",
        RaidBossId, RaidBossListId, RaidBossLevel, BossHp, BossMaxHp, BossTakeDamage, BossTakeDeltaHp, BossSkillUse, BossManaRecovery);

    /// <summary>
    /// Eight commas part nine blank fields, one per column of ToKey; a new column needs another
    /// comma here.
    /// </summary>
    public string ToNull() => ", , , , , , , ,";
}
