using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The pieces of equipment.</summary>
public sealed class EquipmentLvRepository : QvDictRepository<EquipmentLvData, int>
{
    public override string TableFileName => "equipment_lv_data";

    protected override int KeySelector(EquipmentLvData row) => row.Id;

    /// <summary>The step of a piece of equipment at a level of reinforcement, 0 when there is none.</summary>
    public int GetEquipmentId(int equipLvId, int equipLv)
    {
        EquipmentLvData? equipment = Get(equipLvId);
        return equipment != null && equipLv >= 0 && equipLv < equipment.EquipmentIds.Length ? equipment.EquipmentIds[equipLv] : 0;
    }

    /// <summary>The steps of a piece of equipment, by level from 0.</summary>
    public int[] GetEquipmentIds(int equipLvId) => Get(equipLvId) is { } equipment ? [.. equipment.EquipmentIds] : [];
}
