namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/stage/fail.</summary>
public sealed class StageFailResponse
{
    public int StageId { get; set; }
    public bool Verified { get; set; }
}
