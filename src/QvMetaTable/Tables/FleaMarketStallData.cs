/*
 * Holds one row of the stall table in properties that can be set only while the object is built.
 * StallLvGroupNum ties a stall to its FleaMarketStallLvData rows, whose Verify in turn looks for a
 * stall with the same number, so the two tables must change together. Purchase terms, sale texts
 * and countries sit on the stall itself, while build times and upgrade costs belong to the levels.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A stall of the flea market.</summary>
[CsvObject]
public sealed partial class FleaMarketStallData : IOpenByCountry
{
    public int Id { get; init; }

    /// <summary>The levels of the stall in flea_market_stall_lv_data.</summary>
    [RowKey("flea_market_stall_lv_data.StallLvGroupNum")] public int StallLvGroupNum { get; init; }
    public BuyUnlockConditionType BuyUnlockConditionType { get; init; }
    public int BuyUnlockConditionValue { get; init; }
    [StringKey] public string? StrBuyUnlockCondition { get; init; }
    /// <summary>
    /// The price is a pair: this id names the currency and BuyCurrencyAmount gives the quantity.
    /// </summary>
    [RowKey("currency_data")] public int BuyCurrencyId { get; init; }
    public int BuyCurrencyAmount { get; init; }
    [RowKey("global_buff_data")] public int GlobalBuffId { get; init; }

    /// <summary>The customers who may come to the stall.</summary>
    [CsvCompoundListColumn(3, 1)]
    public VisitCustomer[] VisitCustomers { get; init; } = [];
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrSaleGoods { get; init; }
    [RowKey("item_data")] public int StallItemId { get; init; }

    /// <summary>Where the stall can be bought, by the country code of the player's phone.</summary>
    public bool IsOpenAmerica { get; init; }
    public bool IsOpenKorea { get; init; }
    public bool IsOpenJapan { get; init; }
    public bool IsOpenGlobal { get; init; }

    /// <summary>
    /// The names are listed by hand, so a new property is passed on only once it is added here.
    /// </summary>
    public override string ToString() => RowText.Of(
        this,
        nameof(Id), nameof(StallLvGroupNum), nameof(BuyUnlockConditionType), nameof(BuyUnlockConditionValue), nameof(StrBuyUnlockCondition), nameof(BuyCurrencyId),
        nameof(BuyCurrencyAmount), nameof(GlobalBuffId), nameof(VisitCustomers), nameof(StrName), nameof(StrSaleGoods), nameof(StallItemId), nameof(IsOpenAmerica),
        nameof(IsOpenKorea), nameof(IsOpenJapan));

    /// <summary>One of the <see cref="VisitCustomers"/>.</summary>
    [CsvCompoundObject]
    public sealed class VisitCustomer
    {
        /// <summary>
        /// The column is named explicitly because the property is called Id, so renaming the
        /// property leaves the column binding alone.
        /// </summary>
        [CsvColumn("VisitCustomerId")]
        [RowKey("flea_market_customer_data")]
        public int Id { get; init; }

        public override string ToString() => RowText.Of(this);
    }
}
