/*
 * Carries one CSV row for a calendar day; EventMonthlyAttendanceData.RewardGroupNum gathers its
 * days through the column of the same name.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A day of a monthly attendance calendar.</summary>
[CsvObject]
public sealed partial class EventMonthlyAttendanceRewardData
{
    public int Id { get; init; }
    public int RewardGroupNum { get; init; }
    public int Week { get; init; }
    public int Day { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
