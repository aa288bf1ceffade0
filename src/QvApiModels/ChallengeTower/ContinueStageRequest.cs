namespace QvApiModels.ChallengeTower;

/// <summary>The body of POST /challenge-tower/stage/continue.</summary>
public sealed class ContinueStageRequest
{
    public int StageId { get; set; }
}
