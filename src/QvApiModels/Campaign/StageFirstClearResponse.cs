namespace QvApiModels.Campaign;

/// <summary>The answer to GET /campaign/stage/first-clear.</summary>
public sealed class StageFirstClearResponse
{
    public List<FirstClearStage>? FirstClearStages { get; set; }
    public List<int>? ReceiveStageIds { get; set; }
}
