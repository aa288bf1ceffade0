namespace QvApiModels.Advent;

/// <summary>A ranked player with the teams used.</summary>
public sealed class AdventRankingDetail : AdventRankingList
{
    public long TotalDamage { get; set; }
    public List<AdventRankingDeck>? Decks { get; set; }
}
