namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/rank/.</summary>
public sealed class AdventRankResponse
{
    public AdventRankingList? UserRank { get; set; }
    public List<AdventRankingList>? RankerList { get; set; } = [];
    public long EndAt { get; set; }
    public long SeasonPoint { get; set; }

    /// <summary>The season point rewards that have been taken.</summary>
    public List<int>? RewardDataIds { get; set; }

    public long TotalUser { get; set; }
}
