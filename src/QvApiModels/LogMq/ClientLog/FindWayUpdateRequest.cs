using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A message for the operations log that carries a client's report.</summary>
public sealed class FindWayUpdateRequest : BaseLog
{
    public bool IsClear { get; set; }
    public int RecordTime { get; set; }
    public int InputCount { get; set; }
    public int CorrectCount { get; set; }
    public int MaxCombo { get; set; }
    public int Point { get; set; }
}
