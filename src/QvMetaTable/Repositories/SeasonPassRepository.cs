/*
 * Reads seasonpass_data and keys it by Id, so a season is found by the number of its row.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The seasons of the season pass.</summary>
public sealed class SeasonPassRepository : QvDictRepository<SeasonPassData, int>
{
    public override string TableFileName => "seasonpass_data";

    protected override int KeySelector(SeasonPassData row) => row.Id;
}
