using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A kind of party member that an expedition can ask for, and how often each grade does.</summary>
[CsvObject]
public sealed class ExpeditionBonusConditionData
{
    public int Id { get; init; }
    public BonusConditionType BonusConditionType { get; init; }
    public int CommonRateF4 { get; init; }
    public int NormalRateF4 { get; init; }
    public int RareRateF4 { get; init; }
    [SpriteName] public string? IconResource { get; init; }
}
