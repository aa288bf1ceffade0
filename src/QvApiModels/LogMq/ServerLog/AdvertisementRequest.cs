using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class AdvertisementRequest : BaseLog
{
    public string? TransactionId { get; set; }
    public AdvertisementType Type { get; set; }
    public long StartTime { get; set; }
    public long EndTime { get; set; }
    public int RemainCount { get; set; }
    public int RewardId { get; set; }
    public string? RewardItems { get; set; }
}
