using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A hero in the pool of a draw.</summary>
[CsvObject]
public sealed partial class HeroGachaData
{
    public int Id { get; init; }
    public int GachaNum { get; init; }

    /// <summary>Hundredths of a percent of the pool.</summary>
    public int Rate { get; init; }

    /// <summary>The hero.</summary>
    [RowKey("unit_data")] public int CharTableId { get; init; }
}
