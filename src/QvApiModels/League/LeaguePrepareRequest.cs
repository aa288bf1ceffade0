namespace QvApiModels.League;

/// <summary>The body of POST /league/battle/prepare.</summary>
public sealed class LeaguePrepareRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long OpponentId { get; set; }
    public Deck? Deck { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }

    public bool UseCurrency { get; set; }
}
