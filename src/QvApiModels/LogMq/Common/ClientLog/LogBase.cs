namespace QvApiModels.LogMq.Common.ClientLog;

/// <summary>What ties the reports of one battle together.</summary>
public class LogBase
{
    public string? LogTraceId { get; set; }
    public long RequestAt { get; set; }
}
