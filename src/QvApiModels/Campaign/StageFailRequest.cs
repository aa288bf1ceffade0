namespace QvApiModels.Campaign;

/// <summary>The body of POST /campaign/stage/fail.</summary>
public sealed class StageFailRequest : ITransactional
{
    public Deck? Deck { get; set; }
    public int StageId { get; set; }
    public string? TransactionId { get; set; }
}
