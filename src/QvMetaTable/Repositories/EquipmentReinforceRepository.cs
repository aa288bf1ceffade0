using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The steps of reinforcement.</summary>
public sealed class EquipmentReinforceRepository : QvDictRepository<EquipmentReinforceData, int>
{
    public override string TableFileName => "equipment_reinforce_data";

    protected override int KeySelector(EquipmentReinforceData row) => row.Id;
}
