namespace QvApiModels.LogMq.Common.Admin;

/// <summary>The head of a row of the operations log, for tools that read no more.</summary>
public sealed class AdminLogBase
{
    public string? LogType { get; set; }
    public string? LogTraceId { get; set; }
    public long UserId { get; set; }
    public long RequestAt { get; set; }
    public long LogFiredAt { get; set; }
}
