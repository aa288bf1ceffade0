/*
 * Describes one level of a stall: its buff value, build time, upgrade costs and art. Levels of one
 * stall share a StallLvGroupNum, and FleaMarketStallData carries the same number.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A level of a stall.</summary>
[CsvObject]
public sealed partial class FleaMarketStallLvData
{
    public int Id { get; init; }
    public int StallLvGroupNum { get; init; }
    public int StallLv { get; init; }
    public ValueConfigType ValueConfigType { get; init; }
    /// <summary>
    /// Only the value is kept here; which buff it belongs to is named by GlobalBuffId on the stall.
    /// </summary>
    public float GlobalBuffValue { get; init; }
    public int BuildTimeSeconds { get; init; }

    /// <summary>What reaching the level costs.</summary>
    [CsvCompoundListColumn(3, 1)]
    public UpgradeCurrency[] UpgradeCurrencies { get; init; } = [];
    [PictureName]
    [SkeletonName("FleaMarket/Spine/Stall/{0}/{0}_SkeletonData")]
    public string? ResourceName { get; init; }

    /// <summary>One of the <see cref="UpgradeCurrencies"/>.</summary>
    [CsvCompoundObject]
    public sealed class UpgradeCurrency
    {
        /// <summary>
        /// Verify looks this id up in the currency table and reports it when no row is found.
        /// </summary>
        [CsvColumn("UpgradeCurrencyId")]
        [RowKey("currency_data")]
        public int Id { get; init; }

        [CsvColumn("UpgradeCurrencyAmount")]
        public int Amount { get; init; }
    }
}
