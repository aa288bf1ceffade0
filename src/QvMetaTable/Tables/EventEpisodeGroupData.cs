/*
 * Carries one CSV row that sets an episode's unlock condition beside the story group it opens.
 * EventData.EventEpisodeGroupNum selects its rows by GroupNum and not by Id, so several episodes
 * can belong to one event.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An episode that opens during an event.</summary>
[CsvObject]
public sealed class EventEpisodeGroupData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public EpisodeUnlockType EpisodeUnlockType { get; init; }
    [RowKey("currency_data")] public int EpisodeUnlockId { get; init; }
    public int EpisodeUnlockValue { get; init; }
    [StringKey] public string? StrUnlock { get; init; }
    [SpriteName] public string? ResourceName { get; init; }
    [RowKey("story_system_data.GroupId")] public int StoryGroupId { get; init; }
}
