namespace QvApiModels.FleaMarket;

/// <summary>A stall that the player owns.</summary>
public sealed class Stall
{
    public int Id { get; set; }
    public bool IsMain { get; set; }
    public int Level { get; set; }
    public long? UpgradeFinishAt { get; set; }
}
