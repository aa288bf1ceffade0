namespace QvApiModels.Logs.ClientLog;

public sealed class UpdateCommon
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
}
