/*
 * Gathers an achievement summary, the number of season pass rewards still to be received and the
 * ids of events with a reward.
 */
using QvApiModels.Achievement;

namespace QvApiModels.Mission;

/// <summary>The answer to GET /mission/lobby/.</summary>
public sealed class MissionLobbyResponse
{
    public AchievementSummary? AchievementSummary { get; set; }
    public int SeasonPassRewardUnreceivedCount { get; set; }
    public List<int>? EventIdHasReward { get; set; }
}
