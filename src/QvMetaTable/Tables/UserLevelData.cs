using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A user level.</summary>
[CsvObject]
public sealed class UserLevelData
{
    public int UserLevel { get; init; }
    public int ExpAmount { get; init; }
    public int MaxAddCampaignAp { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
