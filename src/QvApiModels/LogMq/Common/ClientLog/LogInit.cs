/*
 * Writes the starting team as 32 columns: six for each of five heroes, then the fates, joined by
 * slashes into one column, and the helper's id.
 */
using QvApiModels.Logs.ClientLog;

namespace QvApiModels.LogMq.Common.ClientLog;

/// <summary>The team at the start of a battle.</summary>
public sealed class LogInit : LogBase, LogCsv
{
    public List<InitHero>? Heroes { get; set; }
    public List<int>? Fates { get; set; }
    public long HelperId { get; set; }

    public string ToKey(int index) => CsvText.TeamKeys(Heroes ??= [], () => new InitHero()) + "Fates, HelperId";

    public string ToValue() => CsvText.TeamValues(Heroes ??= []) + CsvText.Join(", ", CsvText.List("/", Fates), HelperId);

    /// <summary>
    /// The five heroes give 30 commas, five within each and one after each; this last one parts
    /// Fates from HelperId, which makes 31 for 32 columns.
    /// </summary>
    public string ToNull() => CsvText.TeamNulls(Heroes ??= []) + ",";
}
