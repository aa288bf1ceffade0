namespace QvApiModels.Campaign;

/// <summary>The answer to GET /campaign/stage/.</summary>
public sealed class StageResponse
{
    public Stage? CurrentClearedStage { get; set; }
}
