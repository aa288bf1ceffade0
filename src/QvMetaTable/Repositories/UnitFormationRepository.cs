using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>Where enemies stand.</summary>
public sealed class UnitFormationRepository : QvDictRepository<UnitFormationData, int>
{
    public override string TableFileName => "unit_formation_data";

    protected override int KeySelector(UnitFormationData row) => row.Id;
}
