/*
 * Turns the boss's figures into ten CSV columns; header, values and blank row come from separate
 * methods that must agree in count and order.
 */
using QvApiModels.Logs.ClientLog;

namespace QvApiModels.Guild.ClientLog;

/// <summary>The guild raid's boss, reported in place of a list of enemies.</summary>
public sealed class LogGuildRaid : LogCsv
{
    public int RaidBossLevel { get; set; }
    public int MonsterId { get; set; }
    public int MonsterLevel { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }

    /// <summary>The guild's damage bonus, in hundredths of a percent.</summary>
    public int AdditiveDamageF2 { get; set; }

    public long BossTakeDamage { get; set; }
    public long BossTakeDeltaHp { get; set; }
    public long BossSkillUse { get; set; }
    public long BossManaRecovery { get; set; }

    /// <summary>
    /// The index is ignored, since there is one boss and the column names need no number.
    /// </summary>
    public string ToKey(int index) =>
        "RaidBossLevel,MonsterId,MonsterLevel,PuzzleDamage,SkillDamage,AdditiveDamageF2,BossTakeDamage,BossTakeDeltaHp,BossSkillUse,BossManaRecovery";

    /// <summary>
    /// Follows the order of ToKey; a column added to one must be added to the other and to ToNull.
    /// </summary>
    public string ToValue() => CsvText.Join(
        ",",
        RaidBossLevel, MonsterId, MonsterLevel, PuzzleDamage, SkillDamage, AdditiveDamageF2, BossTakeDamage, BossTakeDeltaHp, BossSkillUse,
        BossManaRecovery);

    /// <summary>
    /// Nine commas part ten blank columns, which keeps later columns in place.
    /// </summary>
    public string ToNull() => ", , , , , , , , ,";
}
