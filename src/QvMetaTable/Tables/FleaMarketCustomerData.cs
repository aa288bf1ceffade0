using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A customer of the flea market.</summary>
[CsvObject]
public sealed partial class FleaMarketCustomerData
{
    public int Id { get; init; }
    public CustomerType CustomerType { get; init; }

    /// <summary>The hero who comes as a customer. Below 1 for none.</summary>
    [RowKey("unit_data")] public int ReferenceHeroId { get; init; }
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    [StringKey] public string? StrFavoriteGoods { get; init; }
    [RowKey("flea_market_script_group_data")] public int FleaMarketScriptGroupId { get; init; }

    /// <summary>Minutes from one gift to the next.</summary>
    public int GiftRewardPerMinute { get; init; }

    /// <summary>The gifts that the customer may bring. Their Id is a reward, 0 for none.</summary>
    [CsvCompoundListColumn(4, 1)]
    public GiftReward[] GiftRewards { get; init; } = [];
    [SpriteName("customer_li_{0}", "customer_si_{0}")]
    [SkeletonName("FleaMarket/Spine/Customer/{0}/minimi_{0}_SkeletonData")]
    public string? ResourceName { get; init; }

    /// <summary>One of the <see cref="GiftRewards"/>.</summary>
    [CsvCompoundObject]
    public sealed class GiftReward
    {
        [CsvColumn("GiftRewardId")]
        [RowKey("reward_data")]
        public int Id { get; init; }

        [CsvColumn("GiftRewardRate")]
        public int Rate { get; init; }
    }
}
