using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A reward that an expedition may bring. The rows with one id make a group.</summary>
[CsvObject]
public sealed partial class ExpeditionRewardData
{
    public int Id { get; init; }
    public int RewardNum { get; init; }
    public ExpeditionMainReward MainReward { get; init; }
    public ExpeditionRewardStrength RewardStrength { get; init; }
    public ExpeditionRewardArea RewardArea { get; init; }
    public ExpeditionPickType Type { get; init; }
    public ExpeditionRewardType RewardType { get; init; }
    [RowKey("item_data")] public int RewardId { get; init; }
    public int RewardCount { get; init; }

    /// <summary>The weight in the draw.</summary>
    public int RewardRate { get; init; }
}
