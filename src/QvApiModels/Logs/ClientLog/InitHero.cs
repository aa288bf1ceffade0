/*
 * Writes one hero as six columns, with slashes inside the level arrays so that each array stays a
 * single column.
 */
namespace QvApiModels.Logs.ClientLog;

/// <summary>A hero on entering the battle.</summary>
public sealed class InitHero : LogCsv
{
    public long SlotId { get; set; }
    public int MetaId { get; set; }
    public int Level { get; set; }
    public int PromoteCount { get; set; }
    public int[]? SkillLevels { get; set; }
    public int[]? EquipLevels { get; set; }

    /// <summary>
    /// The place counts from 0 but the names from 1, so index 0 gives Hero_1_SlotId.
    /// </summary>
    public string ToKey(int index) => CsvText.Prefixed($"Hero_{index + 1}_", "SlotId, MetaId, Level, PromoteCount, SkillLevels, EquipLevels");

    public string ToValue()
    {
        // A missing array becomes three zeros, written as 0/ 0/ 0, and stays on the object
        // afterwards.
        SkillLevels ??= new int[3];
        EquipLevels ??= new int[3];
        return CsvText.Join(", ", SlotId, MetaId, Level, PromoteCount, CsvText.List("/ ", SkillLevels), CsvText.List("/ ", EquipLevels));
    }

    public string ToNull() => ",,,,,";
}
