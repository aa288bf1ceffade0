namespace QvApiModels.ChallengeTower;

/// <summary>The answer to GET /challenge-tower/lobby/.</summary>
public sealed class LobbyResponse : ConquerResponse
{
    public List<Stage>? ClearedStage { get; set; }
    public long SeasonEndTime { get; set; }
    public bool ConquerRewarded { get; set; }
    public bool PrevSeasonRankReward { get; set; }
}
