namespace QvApiModels.League;

/// <summary>The body of POST /league/battle/prepare.</summary>
public sealed class LeaguePrepareRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long OpponentId { get; set; }
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public bool UseCurrency { get; set; }
}
