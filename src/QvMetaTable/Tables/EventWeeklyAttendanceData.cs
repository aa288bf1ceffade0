using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A day of a weekly attendance event.</summary>
[CsvObject]
public sealed class EventWeeklyAttendanceData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public int AttendanceDay { get; init; }
    public int RewardId { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    public int StoryGroupId { get; init; }
}
