namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/growth-ranks.</summary>
public sealed class HeroGrowthRankListResponse
{
    public List<GrowthRank>? GrowthRanks { get; set; }
}
