namespace QvApiModels.Tavern;

/// <summary>Sets a discount on a server.</summary>
public sealed class GachaSaleDataRequest
{
    public long TableId { get; set; }
    public long EpochTime { get; set; }
    public bool Active { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
}
