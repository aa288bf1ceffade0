/*
 * Carries one CSV row that gives an attendance day its reward and a story group, which is matched
 * on GroupId of story_system_data and not on its Id.
 */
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
    [RowKey("reward_data")] public int RewardId { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    [RowKey("story_system_data.GroupId")] public int StoryGroupId { get; init; }
}
