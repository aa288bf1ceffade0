/*
 * Links a story to its heroes and helpers by row id, in two lists that start out empty rather than
 * null.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>Who a story is about.</summary>
[CsvObject]
public sealed class StoryMainCharGroupData
{
    public int Id { get; init; }

    [CsvListColumn("HeroId", 1, 10)]
    [RowKey("unit_data")] public int[] HeroIds { get; init; } = [];

    [CsvListColumn("HelperId", 1, 10)]
    [RowKey("helper_data")] public int[] HelperIds { get; init; } = [];
}
