using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The heroes that players collect.</summary>
public sealed class UnitRepository : QvDictRepository<UnitData, int>
{
    public override string TableFileName => "unit_data";

    protected override int KeySelector(UnitData row) => row.Id;
}
