/*
 * Writes nine counters as plain columns. Names, values and blanks are three separate lists that
 * must agree in number and order, so a new counter has to be added to all three methods.
 */
namespace QvApiModels.Logs.ClientLog;

/// <summary>Turns and blocks of a turn or a wave.</summary>
public sealed class UpdateCommon : LogCsv
{
    public int SinceTurn { get; set; }
    public int TotalTurn { get; set; }
    public int RemoveBlockCount { get; set; }
    public int RemoveBlockCountRed { get; set; }
    public int RemoveBlockCountBlue { get; set; }
    public int RemoveBlockCountGreen { get; set; }
    public int RemoveBlockCountYellow { get; set; }
    public int RemoveBlockCountPurple { get; set; }
    public int MaxComboCount { get; set; }

    /// <summary>
    /// MaxComboCount comes third here and in ToValue, though it is declared last. The index is
    /// ignored, as these columns occur once and not per hero.
    /// </summary>
    public string ToKey(int index) =>
        "SinceTurn,TotalTurn,MaxComboCount,RemoveBlockCount,RemoveBlockCountRed,RemoveBlockCountBlue,RemoveBlockCountGreen,RemoveBlockCountYellow,RemoveBlockCountPurple";

    public string ToValue() => CsvText.Join(
        ",",
        SinceTurn, TotalTurn, MaxComboCount, RemoveBlockCount, RemoveBlockCountRed, RemoveBlockCountBlue, RemoveBlockCountGreen,
        RemoveBlockCountYellow, RemoveBlockCountPurple);

    /// <summary>
    /// Eight commas part nine empty columns.
    /// </summary>
    public string ToNull() => ",,,,,,,,";
}
