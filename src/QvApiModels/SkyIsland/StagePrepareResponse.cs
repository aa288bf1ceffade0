namespace QvApiModels.SkyIsland;

/// <summary>The answer to POST /skyisland/stage/prepare.</summary>
public sealed class StagePrepareResponse
{
    public int StageId { get; set; }
    public Deck? Deck { get; set; }
    public Ap? Ap { get; set; }
}
