using QvApiModels.Common;

namespace QvApiModels.Inventory;

/// <summary>The answer to POST /inventory/advertisement/Reward.</summary>
public sealed class AdvertisementRewardResponse
{
    /// <summary>How many are left.</summary>
    public int RemainCount { get; set; }

    public long NextTime { get; set; }
    public List<RewardItem>? RewardItems { get; set; }
}
