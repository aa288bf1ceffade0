using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The pieces of equipment.</summary>
public sealed class EquipmentLvRepository : QvDictRepository<EquipmentLvData, int>
{
    public override string TableFileName => "equipment_lv_data";

    protected override int KeySelector(EquipmentLvData row) => row.Id;
}
