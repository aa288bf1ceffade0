using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerAdvertisementLog : AdminLogBase
{
    public string? TransactionId { get; set; }
    public long StartTime { get; set; }
    public long EndTime { get; set; }
    public int RemainCount { get; set; }
    public int RewardId { get; set; }
    public string? RewardItems { get; set; }
}
