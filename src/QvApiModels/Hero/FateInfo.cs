namespace QvApiModels.Hero;

/// <summary>A fate with the player's progress through its levels.</summary>
public sealed class FateInfo
{
    public int Id { get; set; }
    public int FateLvCount { get; set; }
    public int RewardCount { get; set; }
    public List<FateLvInfo>? FateLvData { get; set; }
}
