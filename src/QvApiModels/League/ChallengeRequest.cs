namespace QvApiModels.League;

public sealed class ChallengeRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public bool ReMatchMake { get; set; }
    public bool UseCurrency { get; set; }
}
