/*
 * Reports a player's mini-game counters, points and reward state as plain data with no logic.
 */
namespace QvApiModels.Mission.Admin;

/// <summary>The mission service's answer to an administration tool.</summary>
public sealed class AdminMiniGameUserResponse
{
    public int ClearCount { get; set; }
    public DateTime ProcessAt { get; set; }
    public int PlayRewardCount { get; set; }
    public List<int>? AccumulateRewards { get; set; }
    /// <summary>
    /// An int here, whereas MiniGameLobbyResponse has RankReward as a bool, so copying between them
    /// needs a conversion.
    /// </summary>
    public int RankReward { get; set; }
    public long Point { get; set; }
    public long AccumulatePoint { get; set; }
}
