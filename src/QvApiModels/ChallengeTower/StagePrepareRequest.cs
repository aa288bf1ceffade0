namespace QvApiModels.ChallengeTower;

/// <summary>The body of POST /challenge-tower/stage/prepare.</summary>
public sealed class StagePrepareRequest
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public int StageId { get; set; }
}
