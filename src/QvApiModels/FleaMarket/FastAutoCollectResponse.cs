using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/auto-collect/fast.</summary>
public sealed class FastAutoCollectResponse
{
    public string? TransactionId { get; set; }

    /// <summary>Fast collections made today; also the index of the next one's price.</summary>
    public int TodayFastAutoRewardCount { get; set; }

    public long FastAutoRewardResetAt { get; set; }
    public long ServerTime { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
