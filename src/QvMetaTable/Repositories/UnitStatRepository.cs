using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The stats of units.</summary>
public sealed class UnitStatRepository : QvDictRepository<UnitStatData, int>
{
    public override string TableFileName => "unit_stat_data";

    protected override int KeySelector(UnitStatData row) => row.Id;
}
