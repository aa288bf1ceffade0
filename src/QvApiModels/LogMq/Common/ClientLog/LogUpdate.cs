/*
 * Turns only Heroes into columns, 21 for each unit, after padding the list to five; Common, Helper
 * and Field take no part in the three methods.
 */
using QvApiModels.Logs.ClientLog;

namespace QvApiModels.LogMq.Common.ClientLog;

/// <summary>What the player's side did in a turn or a wave.</summary>
public sealed class LogUpdate : LogBase, LogCsv
{
    public UpdateCommon? Common { get; set; }
    public List<UpdateHero>? Heroes { get; set; }
    public UpdateHelper? Helper { get; set; }
    public UpdateField? Field { get; set; }

    /// <summary>
    /// Only heroes added as padding get this prefix, so an empty list yields Update_1_MetaId up to
    /// Update_5_AbuseDodgeCount; heroes already present keep their own.
    /// </summary>
    public string ToKey(int index) => CsvText.TeamKeys(Heroes ??= [], () => new UpdateHero { Prefix = "Update" });

    public string ToValue() => CsvText.TeamValues(Heroes ??= []);

    public string ToNull() => CsvText.TeamNulls(Heroes ??= []);
}
