namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/fate/get-fateinfo.</summary>
public sealed class FateInfo
{
    public int Id { get; set; }
    public int FateLvCount { get; set; }
    public int RewardCount { get; set; }
    public List<FateLvInfo>? FateLvData { get; set; }
}
