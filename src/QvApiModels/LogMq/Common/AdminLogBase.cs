namespace QvApiModels.LogMq.Common;

/// <summary>What all rows that the support desk reads of the operations log share.</summary>
public class AdminLogBase
{
    public string? LogType { get; set; }
    public string? LogTraceId { get; set; }
    public long UserId { get; set; }
    public long RequestAt { get; set; }
    public long LogFiredAt { get; set; }
}
