namespace QvApiModels.Mission.MiniGame;

/// <summary>The answer to POST /mission/minigame/lobby.</summary>
public sealed class MiniGameLobbyResponse
{
    public long StartAt { get; set; }
    public long RewardAt { get; set; }
    public long EndAt { get; set; }
    public long RankOrder { get; set; }
    public long TotalUser { get; set; }
    public int ClearCount { get; set; }
    public int PlayRewardCount { get; set; }
    public long Point { get; set; }
    public long AccumulatePoint { get; set; }
    public List<MiniGameRankList>? TopRankList { get; set; }
    public List<int>? AccumulateRewards { get; set; }
    public bool RankReward { get; set; }
}
