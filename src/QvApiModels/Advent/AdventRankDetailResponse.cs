namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/rank/detail.</summary>
public sealed class AdventRankDetailResponse
{
    public AdventRankingDetail? RankingDetail { get; set; }
}
