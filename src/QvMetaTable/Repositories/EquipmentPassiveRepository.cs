using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The passive skills of equipment.</summary>
public sealed class EquipmentPassiveRepository : QvDictRepository<EquipmentPassiveData, int>
{
    public override string TableFileName => "equipment_passive_data";

    protected override int KeySelector(EquipmentPassiveData row) => row.Id;
}
