using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A row in which the support desk reads a client's report.</summary>
public sealed class AdminClientMiniGameLog : AdminLogBase
{
    public string? MiniGameType { get; set; }
    public int GroupNum { get; set; }
    public int Season { get; set; }
    public int GameCount { get; set; }
    public int RecordTime { get; set; }
    public int InputCount { get; set; }
    public int CorrectCount { get; set; }
    public int MaxCombo { get; set; }
    public int Point { get; set; }
}
