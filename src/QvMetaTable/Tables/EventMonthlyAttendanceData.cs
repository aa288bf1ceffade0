using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An attendance calendar of one month.</summary>
[CsvObject]
public sealed partial class EventMonthlyAttendanceData
{
    public int Id { get; init; }
    public int Year { get; init; }
    public int Month { get; init; }

    /// <summary>The days of the calendar in event_monthly_attendance_reward_data.</summary>
    [RowKey("event_monthly_attendance_reward_data.RewardGroupNum")] public int RewardGroupNum { get; init; }
    [StringKey] public string? TitleDescStr { get; init; }

    /// <summary>The backgrounds of the weeks.</summary>
    [CsvCompoundListColumn(4, 1)]
    public WeekBGName[] WeekBgNames { get; init; } = [];

    /// <summary>One of the <see cref="WeekBgNames"/>.</summary>
    [CsvCompoundObject]
    public sealed class WeekBGName
    {
        [CsvColumn("WeekBG")]
        [SpriteName] public string? WeekBG { get; init; }
    }
}
