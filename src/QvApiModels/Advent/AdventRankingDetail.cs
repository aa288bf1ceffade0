namespace QvApiModels.Advent;

public sealed class AdventRankingDetail : AdventRankingList
{
    public long TotalDamage { get; set; }
    public List<AdventRankingDeck>? Decks { get; set; }
}
