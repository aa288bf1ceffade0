using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A piece of equipment with its steps of reinforcement.</summary>
[CsvObject]
public sealed class EquipmentLvData
{
    public int Id { get; init; }

    /// <summary>The item that lends its picture, and the one that does after many reinforcements.</summary>
    [RowKey("item_data")] public int ItemId1 { get; init; }
    [RowKey("item_data")] public int ItemId2 { get; init; }

    /// <summary>The row of equipment_reinforce_data for each level of reinforcement, from 0.</summary>
    [CsvListColumn("EquipmentId", 21, 0)]
    [RowKey("equipment_reinforce_data")] public int[] EquipmentIds { get; init; } = [];
}
