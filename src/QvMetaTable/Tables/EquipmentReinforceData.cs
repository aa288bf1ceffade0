using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A step of reinforcement: its bonuses and the price of the next step.</summary>
[CsvObject]
public sealed class EquipmentReinforceData
{
    public int Id { get; init; }
    public EquipmentCategory Category { get; init; }
    public int ReinforcementLv { get; init; }

    /// <summary>What the next step costs.</summary>
    [RowKey("currency_data")] public int Currency1 { get; init; }

    /// <summary>0 for the last step.</summary>
    public int CurrencyAmount1 { get; init; }
    [RowKey("currency_data")] public int Currency2 { get; init; }
    public int CurrencyAmount2 { get; init; }
    public EquipmentStat Stat1 { get; init; }
    public ValueConfigType ValueConfigType1 { get; init; }

    /// <summary>Thousandths, unlike the third value.</summary>
    public int Value1F3 { get; init; }
    public EquipmentStat Stat2 { get; init; }
    public ValueConfigType ValueConfigType2 { get; init; }
    public int Value2F3 { get; init; }
    public EquipmentStat Stat3 { get; init; }
    public ValueConfigType ValueConfigType3 { get; init; }
    public int Value3 { get; init; }
}
