namespace QvApiModels.Logs.Mq.Guild;

/// <summary>What all log messages of the guild service share. Each kind overrides the type code with its own.</summary>
public class BaseGuildLog
{
    public virtual int TypeCode { get; set; }
    public string? TraceId { get; set; }
    public int Region { get; set; }
    public long RequestedAt { get; set; }
}
