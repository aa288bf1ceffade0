namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/battle/league/prepare.</summary>
public sealed class TopHonorLeagueBattlePrepareRequest
{
    public long OpponentUserId { get; set; }
    public Deck? AttackDeck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
