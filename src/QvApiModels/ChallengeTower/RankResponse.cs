namespace QvApiModels.ChallengeTower;

/// <summary>The answer to GET /challenge-tower/stage/ranks.</summary>
public sealed class RankResponse
{
    public List<Rank>? Ranks { get; set; }
    public int MyRanking { get; set; }

    /// <summary>The player's place as a percentage of all who took part.</summary>
    public float MyPercentileRank { get; set; }
}
