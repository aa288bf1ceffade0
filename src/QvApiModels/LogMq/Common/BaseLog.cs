namespace QvApiModels.LogMq.Common;

/// <summary>What all messages of the operations log share. The sender sets the type code, from <see cref="LogType"/>.</summary>
public class BaseLog
{
    public virtual int TypeCode { get; set; }
    public string? LogTraceId { get; set; }
    public long UserId { get; set; }
    public int Region { get; set; }
    public long RequestAt { get; set; }
    public long LogFiredAt { get; set; }
}
