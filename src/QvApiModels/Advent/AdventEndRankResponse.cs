namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/rank/end.</summary>
public sealed class AdventEndRankResponse
{
    public int AdventLobbyId { get; set; }
    public AdventRankingList? UserRank { get; set; }
    public List<AdventRankingList>? RankerList { get; set; } = [];
    public long TotalUser { get; set; }
}
