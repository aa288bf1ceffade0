namespace QvApiModels.League;

/// <summary>The start of a league battle in an older form. No endpoint takes it.</summary>
public sealed class ChallengeRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public Deck? Deck { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }

    public bool ReMatchMake { get; set; }
    public bool UseCurrency { get; set; }
}
