/*
 * Keys the stall rows by Id and hands them out as a list or a count.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The stalls of the flea market.</summary>
public sealed class FleaMarketStallRepository : QvDictRepository<FleaMarketStallData, int>
{
    public override string TableFileName => "flea_market_stall_data";

    protected override int KeySelector(FleaMarketStallData row) => row.Id;

    /// <summary>
    /// Copies into a new list, so callers may sort or trim it without changing the repository.
    /// </summary>
    public List<FleaMarketStallData> GetAll() => [.. GetValues()];

    public int GetCount() => GetValues().Count;
}
