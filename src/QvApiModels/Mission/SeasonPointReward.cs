using QvApiModels.Common;

namespace QvApiModels.Mission;

/// <summary>One step of the season pass, on its free and its paid track.</summary>
public sealed class SeasonPointReward
{
    public int MetaId { get; set; }
    public int SeasonStep { get; set; }
    public bool IsMaxPointRepeatReward { get; set; }
    public int RepeatRewardPoint { get; set; }
    public RewardItem? FreeReward { get; set; }
    public RewardItem? PassReward { get; set; }
    public bool HasRewarded { get; set; }
    public bool HasRewardedForPaid { get; set; }
}
