using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A time at which a sky island opens.</summary>
[CsvObject]
public sealed partial class SkyIslandScheduleData
{
    public int Id { get; init; }
    [RowKey("sky_island_data")] public int IslandId { get; init; }

    /// <summary>In UTC.</summary>
    public DateTime OpenTime { get; init; }
}
