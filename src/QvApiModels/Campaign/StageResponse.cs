namespace QvApiModels.Campaign;

/// <summary>The answer to GET /campaign/stage/.</summary>
public sealed class StageResponse
{
    /// <summary>Null for a new player.</summary>
    public Stage? CurrentClearedStage { get; set; }
}
