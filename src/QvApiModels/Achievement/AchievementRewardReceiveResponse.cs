using QvApiModels.Common;

namespace QvApiModels.Achievement;

/// <summary>The answer to POST /achievement/reward/receive.</summary>
public sealed class AchievementRewardReceiveResponse
{
    public List<RewardItem>? Rewards { get; set; }
    public List<Achievement>? Achievements { get; set; }
}
