/*
 * Writes the helper's part of a row as six columns, and a labelled text of the same figures
 * through ToString.
 */
namespace QvApiModels.Logs.ClientLog;

/// <summary>What the helper did in a turn or a wave.</summary>
public sealed class UpdateHelper : LogCsv
{
    public int MetaId { get; set; }
    public long TotalDamage { get; set; }
    public long HpRecovery { get; set; }
    public long ManaRecovery { get; set; }

    /// <summary>By boost slot.</summary>
    public int[]? SinceBoostUse { get; set; } = new int[3];

    /// <summary>
    /// Starts as three zeros; if set to null, its column is written empty, because CsvText.List
    /// takes null as an empty list.
    /// </summary>
    public int[]? TotalBoostUse { get; set; } = new int[3];

    /// <summary>
    /// Puts the prefix before each name, as in Turn_Helper_MetaId; the index is ignored.
    /// </summary>
    public string ToKey(int index) => CsvText.Prefixed("Turn_Helper_", "MetaId, TotalDamage, HpRecovery, ManaRecovery, SinceBoostUse, TotalBoostUse");

    public string ToValue() =>
        CsvText.Join(", ", MetaId, TotalDamage, HpRecovery, ManaRecovery, CsvText.List("/ ", SinceBoostUse), CsvText.List("/ ", TotalBoostUse));

    public string ToNull() => ",,,,,";

    /// <summary>
    /// Labelled text, not a row: it parts the boost counts with a bare slash, where ToValue adds a
    /// blank.
    /// </summary>
    public override string ToString() =>
        $"MetaId:{MetaId}, TotalDamage:{TotalDamage}, HpRecovery:{HpRecovery}, ManaRecovery:{ManaRecovery}, "
        + $"SinceBoostUse:{CsvText.List("/", SinceBoostUse)}, TotalBoostUse:{CsvText.List("/", TotalBoostUse)}";
}
