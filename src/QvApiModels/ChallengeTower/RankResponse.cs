namespace QvApiModels.ChallengeTower;

/// <summary>The answer to GET /challenge-tower/stage/ranks.</summary>
public sealed class RankResponse
{
    public List<Rank>? Ranks { get; set; }
    public int MyRanking { get; set; }
    public float MyPercentileRank { get; set; }
}
