namespace QvApiModels.Campaign;

/// <summary>The body of POST /campaign/stage/prepare.</summary>
public sealed class StagePrepareRequest : ITransactional
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public int StageId { get; set; }
    public string? TransactionId { get; set; }
}
