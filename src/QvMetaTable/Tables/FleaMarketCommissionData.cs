/*
 * Carries one CSV row that joins a customer to a quest, with a grade, a rate and favorability
 * points; Verify looks up both ids.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An order that a customer places at the flea market.</summary>
[CsvObject]
public sealed partial class FleaMarketCommissionData
{
    public int Id { get; init; }
    [RowKey("flea_market_customer_data")] public int CustomerId { get; init; }
    [RowKey("quest_data")] public int QuestId { get; init; }
    public CommissionGrade CommissionGrade { get; init; }
    public float CommissionRate { get; init; }
    public int FavorabilityPoint { get; init; }
}
