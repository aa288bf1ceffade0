namespace QvApiModels.Tavern;

/// <summary>A discount as a server keeps it.</summary>
public sealed class GachaSaleData
{
    public long TableId { get; set; }
    public long EpochTime { get; set; }
    public bool Active { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    public long UpdateAt { get; set; }
}
