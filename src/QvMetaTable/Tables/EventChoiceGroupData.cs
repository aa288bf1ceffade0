using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An event that players can pick from a group.</summary>
[CsvObject]
public sealed partial class EventChoiceGroupData
{
    public int Id { get; init; }

    /// <summary>The GroupNum of the event that offers the choice.</summary>
    public int ChoiceGroup { get; init; }

    /// <summary>Type and number of the event that can be picked.</summary>
    public EventType EventType { get; init; }
    [RowKey("event_part_mission_data.GroupNum")] public int GroupNum { get; init; }
    public EventUnlockType EventUnlockType { get; init; }
    [Plain] public int EventUnlockId { get; init; }
    public int EventUnlockValue { get; init; }
    [StringKey] public string? StrUnlockToastMsg { get; init; }
    [RowKey("unit_data")] public int HeroId { get; init; }
    [StringKey] public string? StrStartButton { get; init; }
    [DownloadName("event/{0}")] public string? ImageResource { get; init; }
}
