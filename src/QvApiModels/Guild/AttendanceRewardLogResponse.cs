/*
 * Returns the logged reward items of one date, with a flag for having been read.
 */
using QvApiModels.Common;

namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/attendance/reward-log.</summary>
public sealed class AttendanceRewardLogResponse
{
    public List<RewardItem>? RewardItems { get; set; }
    public long Date { get; set; }
    public bool Read { get; set; }
}
