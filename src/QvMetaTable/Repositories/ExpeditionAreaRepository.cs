/*
 * Supplies the file name and the Id key with which the base class holds the expedition regions.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The regions of the expeditions.</summary>
public sealed class ExpeditionAreaRepository : QvDictRepository<ExpeditionAreaData, int>
{
    public override string TableFileName => "expedition_area_data";

    protected override int KeySelector(ExpeditionAreaData row) => row.Id;
}
