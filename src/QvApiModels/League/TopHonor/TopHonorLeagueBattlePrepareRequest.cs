namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/battle/league/prepare.</summary>
public sealed class TopHonorLeagueBattlePrepareRequest
{
    public long OpponentUserId { get; set; }
    public Deck? AttackDeck { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }
}
