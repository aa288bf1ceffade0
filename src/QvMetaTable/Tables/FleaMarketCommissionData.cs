using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>An order that a customer places at the flea market.</summary>
[CsvObject]
public sealed partial class FleaMarketCommissionData
{
    public int Id { get; init; }
    public int CustomerId { get; init; }
    public int QuestId { get; init; }
    public CommissionGrade CommissionGrade { get; init; }
    public float CommissionRate { get; init; }
    public int FavorabilityPoint { get; init; }
}
