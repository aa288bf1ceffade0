using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A step of reinforcement and what it adds. A step that does not exist adds nothing.</summary>
public sealed class EquipmentReinforceCustomData
{
    /// <summary>The first two values of a row are kept in thousandths. Times 0.001f many come out a trace too large, and heroes' values are rounded up.</summary>
    private const float Thousandths = 1000;

    public EquipmentReinforceCustomData(EquipmentReinforceData? data)
    {
        Data = data;
        EquipReinforceStatBundle[] stats = data == null
            ? []
            :
            [
                new(data.Stat1, data.ValueConfigType1, data.Value1F3 / Thousandths),
                new(data.Stat2, data.ValueConfigType2, data.Value2F3 / Thousandths),
                new(data.Stat3, data.ValueConfigType3, data.Value3),
            ];
        Stats = [.. stats.Where(stat => stat.StatType != EquipmentStat.None)];
    }

    public EquipmentReinforceData? Data { get; }

    public EquipReinforceStatBundle[] Stats { get; }

    public bool ContainsStatType(EquipmentStat stat) => Stats.Any(bundle => bundle.StatType == stat);
}
