using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>How long rewards pile up, by the number of stalls owned.</summary>
[CsvObject]
public sealed class FleaMarketStallHaveData
{
    public int Id { get; init; }

    /// <summary>The number of stalls from which the row holds.</summary>
    public int HaveStallAmount { get; init; }
    public int MaxAutoRewardMinute { get; init; }
}
