using QvApiModels.Common;

namespace QvApiModels.Mission;

/// <summary>The answer to POST /mission/season-pass/reward/receive/mission and POST /mission/season-pass/reward/receive/mission/daily.</summary>
public sealed class ReceiveMissionRewardResponse
{
    public List<RewardItem>? Received { get; set; }
    public List<Mission>? Missions { get; set; }
    public int SeasonPoint { get; set; }

    /// <summary>Progress towards the reward that can be earned again and again.</summary>
    public int RepeatPoint { get; set; }

    public int SeasonStep { get; set; }
}
