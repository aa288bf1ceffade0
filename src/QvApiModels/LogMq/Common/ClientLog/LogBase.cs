namespace QvApiModels.LogMq.Common.ClientLog;

public class LogBase
{
    public string? LogTraceId { get; set; }
    public long RequestAt { get; set; }
}
