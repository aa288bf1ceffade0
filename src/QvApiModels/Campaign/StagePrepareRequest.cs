namespace QvApiModels.Campaign;

/// <summary>The body of POST /campaign/stage/prepare.</summary>
public sealed class StagePrepareRequest : ITransactional
{
    public Deck? Deck { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }

    public int StageId { get; set; }
    public string? TransactionId { get; set; }
}
