/*
 * Ties the rows of flea_market_script_group_data to the base repository with their Id as key, and
 * adds no queries.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the customers say.</summary>
public sealed class FleaMarketScriptGroupRepository : QvDictRepository<FleaMarketScriptGroupData, int>
{
    public override string TableFileName => "flea_market_script_group_data";

    protected override int KeySelector(FleaMarketScriptGroupData row) => row.Id;
}
