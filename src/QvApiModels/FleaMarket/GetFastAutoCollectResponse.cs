namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/auto-collect/get-fast.</summary>
public sealed class GetFastAutoCollectResponse
{
    public int TodayFastAutoRewardCount { get; set; }
    public long FastAutoRewardResetAt { get; set; }
    public long ServerTime { get; set; }
}
