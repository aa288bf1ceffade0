using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A passive skill that a kind of equipment can have.</summary>
[CsvObject]
public sealed class EquipmentPassiveData
{
    public int Id { get; init; }
    public EquipmentCategory Category { get; init; }
    public int Rate { get; init; }
    [RowKey("passive_skill_data")] public int PassiveId { get; init; }
}
