/*
 * Keys the stall-have rows by Id and can list them from the highest id down.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How long rewards pile up.</summary>
public sealed class FleaMarketStallHaveRepository : QvDictRepository<FleaMarketStallHaveData, int>
{
    public override string TableFileName => "flea_market_stall_have_data";

    protected override int KeySelector(FleaMarketStallHaveData row) => row.Id;

    /// <summary>
    /// Sorts anew into a fresh list on every call: ids 1, 2, 3 come as 3, 2, 1.
    /// </summary>
    public List<FleaMarketStallHaveData> GetOrderByDescendingIdDatas() => [.. GetValues().OrderByDescending(row => row.Id)];
}
