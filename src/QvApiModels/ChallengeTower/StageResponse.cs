namespace QvApiModels.ChallengeTower;

/// <summary>The answer to GET /challenge-tower/stage/clear.</summary>
public sealed class StageResponse
{
    public Stage? CurrentClearedStage { get; set; }
    public long SeasonEndTime { get; set; }
}
