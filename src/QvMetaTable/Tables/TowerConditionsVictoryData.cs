using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A condition for a star on a floor of the challenge tower.</summary>
[CsvObject]
public sealed partial class TowerConditionsVictoryData
{
    public int Id { get; init; }
    public VictoryCondition VictoryCondition { get; init; }
    public int VictoryConditionValue { get; init; }
    public InequalitySign InequalitySign { get; init; }

    /// <summary>Text with {0} for the value.</summary>
    [StringKey] public string? VictoryConditionsStr { get; init; }
}
