namespace QvApiModels.FleaMarket;

public sealed class Stall
{
    public int Id { get; set; }
    public bool IsMain { get; set; }
    public int Level { get; set; }
    public long? UpgradeFinishAt { get; set; }
}
