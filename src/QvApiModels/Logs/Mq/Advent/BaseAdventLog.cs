namespace QvApiModels.Logs.Mq.Advent;

/// <summary>What all log messages of the advent service share. Each kind overrides the type code with its own.</summary>
public class BaseAdventLog
{
    public virtual int TypeCode { get; set; }
    public long UserId { get; set; }
    public int Region { get; set; }
    public string? TraceId { get; set; }
    public long RequestedAt { get; set; }

    public override string ToString() => TextForm.WithCommas(this, nameof(TypeCode), nameof(UserId), nameof(TraceId), nameof(RequestedAt));
}
