namespace QvApiModels.Campaign;

/// <summary>The body of POST /campaign/stage/clear.</summary>
public sealed class StageClearRequest : ITransactional
{
    public Deck? Deck { get; set; }
    public int StageId { get; set; }
    public string? TransactionId { get; set; }
}
