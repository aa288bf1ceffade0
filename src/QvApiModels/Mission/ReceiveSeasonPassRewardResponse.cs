using QvApiModels.Common;

namespace QvApiModels.Mission;

/// <summary>The answer to POST /mission/season-pass/reward/receive.</summary>
public sealed class ReceiveSeasonPassRewardResponse
{
    public List<RewardItem>? Received { get; set; }
    public List<int>? RewardedSteps { get; set; }

    /// <summary>Progress towards the reward that can be earned again and again.</summary>
    public int RepeatPoint { get; set; }
}
