using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What resets cost.</summary>
public sealed class ResetCostRepository : QvDictRepository<ResetCostData, int>
{
    public override string TableFileName => "reset_cost_data";

    protected override int KeySelector(ResetCostData row) => row.Key;
}
