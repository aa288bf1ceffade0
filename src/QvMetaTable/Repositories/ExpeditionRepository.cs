/*
 * Supplies the file name and the Id key through which the base class serves the expeditions.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The expeditions.</summary>
public sealed class ExpeditionRepository : QvDictRepository<ExpeditionData, int>
{
    public override string TableFileName => "expedition_data";

    protected override int KeySelector(ExpeditionData row) => row.Id;
}
