using QvApiModels.Common;

namespace QvApiModels.Guild;

/// <summary>The answer to POST /guild/attendance/reward.</summary>
public sealed class AttendanceRewardResponse
{
    public string? TransactionId { get; set; }
    public List<RewardItem>? ClearReward { get; set; }
}
