namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/auto-collect/get-fast.</summary>
public sealed class GetFastAutoCollectResponse
{
    /// <summary>Fast collections made today; also the index of the next one's price.</summary>
    public int TodayFastAutoRewardCount { get; set; }

    public long FastAutoRewardResetAt { get; set; }
    public long ServerTime { get; set; }
}
