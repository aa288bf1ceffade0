namespace QvApiModels.Logs.Mq.Campaign;

/// <summary>What all log messages of the campaign service share. Each kind overrides the type code with its own.</summary>
public class BaseCampaignLog
{
    public virtual int TypeCode { get; set; }
    public long UserId { get; set; }
    public int Region { get; set; }
    public string? TraceId { get; set; }
    public long RequestedAt { get; set; }
}
