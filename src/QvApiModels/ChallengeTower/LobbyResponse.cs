namespace QvApiModels.ChallengeTower;

/// <summary>The answer to GET /challenge-tower/lobby/.</summary>
public sealed class LobbyResponse : ConquerResponse
{
    /// <summary>This season's floors, the highest last.</summary>
    public List<Stage>? ClearedStage { get; set; }

    public long SeasonEndTime { get; set; }
    public bool ConquerRewarded { get; set; }

    /// <summary>A reward for last season's ranking waits.</summary>
    public bool PrevSeasonRankReward { get; set; }
}
