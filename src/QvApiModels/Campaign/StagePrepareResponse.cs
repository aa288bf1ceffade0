namespace QvApiModels.Campaign;

/// <summary>The answer to POST /campaign/stage/prepare.</summary>
public sealed class StagePrepareResponse
{
    public int StageId { get; set; }
    public Deck? Deck { get; set; }
}
