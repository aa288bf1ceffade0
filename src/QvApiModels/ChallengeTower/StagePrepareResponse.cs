namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/stage/prepare.</summary>
public sealed class StagePrepareResponse
{
    public int StageId { get; set; }
    public Deck? Deck { get; set; }
}
