using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>How much a guild's ten best records count towards its rank.</summary>
[CsvObject]
public sealed class GuildRank10RecordWeightData
{
    public int Id { get; init; }
    public GuildRank10RecordType Type { get; init; }

    /// <summary>The weight of each of the ten records.</summary>
    [CsvListColumn("Weight", 10, 1)]
    public float[] Weight { get; init; } = [];
}
