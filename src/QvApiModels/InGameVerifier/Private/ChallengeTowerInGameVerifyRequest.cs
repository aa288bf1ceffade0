namespace QvApiModels.InGameVerifier.Private;

/// <summary>Sent to the verification service by another service.</summary>
public sealed class ChallengeTowerInGameVerifyRequest : InGameVerifyRequest, ITransactional
{
    public string? TransactionId { get; set; }
    public int StageId { get; set; }
    public Deck? Deck { get; set; }
    public HashSet<int>? HeroMetaIds { get; set; }
    public int DeckBattlePower { get; set; }
}
