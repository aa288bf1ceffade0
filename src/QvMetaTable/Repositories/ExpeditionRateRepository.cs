/*
 * Supplies the file name and the Id key for the grade rates, and does no drawing of grades itself.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How often the grades of expeditions appear.</summary>
public sealed class ExpeditionRateRepository : QvDictRepository<ExpeditionRateData, int>
{
    public override string TableFileName => "expedition_rate_data";

    protected override int KeySelector(ExpeditionRateData row) => row.Id;
}
