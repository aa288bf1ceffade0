using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A customer of the flea market.</summary>
[CsvObject]
public sealed partial class FleaMarketCustomerData
{
    public int Id { get; init; }
    public CustomerType CustomerType { get; init; }

    /// <summary>The hero who comes as a customer. Below 1 for none.</summary>
    public int ReferenceHeroId { get; init; }
    public string? StrName { get; init; }
    public string? StrDesc { get; init; }
    public string? StrFavoriteGoods { get; init; }
    public int FleaMarketScriptGroupId { get; init; }

    /// <summary>Minutes from one gift to the next.</summary>
    public int GiftRewardPerMinute { get; init; }

    /// <summary>The gifts that the customer may bring. Their Id is a reward, 0 for none.</summary>
    [CsvCompoundListColumn(4, 1)]
    public GiftReward[] GiftRewards { get; init; } = [];
    public string? ResourceName { get; init; }

    /// <summary>One of the <see cref="GiftRewards"/>.</summary>
    [CsvCompoundObject]
    public sealed class GiftReward
    {
        [CsvColumn("GiftRewardId")]
        public int Id { get; init; }

        [CsvColumn("GiftRewardRate")]
        public int Rate { get; init; }
    }
}
