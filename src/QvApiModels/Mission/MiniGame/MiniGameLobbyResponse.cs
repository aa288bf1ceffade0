namespace QvApiModels.Mission.MiniGame;

/// <summary>The answer to POST /mission/minigame/lobby.</summary>
public sealed class MiniGameLobbyResponse
{
    public long StartAt { get; set; }

    /// <summary>When the ranking closes and pays out.</summary>
    public long RewardAt { get; set; }

    public long EndAt { get; set; }
    public long RankOrder { get; set; }
    public long TotalUser { get; set; }
    public int ClearCount { get; set; }
    public int PlayRewardCount { get; set; }

    /// <summary>The player's best score.</summary>
    public long Point { get; set; }

    public long AccumulatePoint { get; set; }
    public List<MiniGameRankList>? TopRankList { get; set; }

    /// <summary>Those that have been taken.</summary>
    public List<int>? AccumulateRewards { get; set; }

    /// <summary>Whether it has been taken.</summary>
    public bool RankReward { get; set; }
}
