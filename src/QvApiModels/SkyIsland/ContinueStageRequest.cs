namespace QvApiModels.SkyIsland;

/// <summary>The body of POST /skyisland/stage/continue.</summary>
public sealed class ContinueStageRequest
{
    public int StageId { get; set; }
}
