using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>How often each grade of expedition appears, by campaign progress.</summary>
[CsvObject]
public sealed partial class ExpeditionRateData
{
    public int Id { get; init; }

    /// <summary>The campaign stage from which the row holds.</summary>
    [RowKey("campaign_data")] public int ProgressCampaignId { get; init; }
    public int CommonRateF4 { get; init; }
    public int NormalRateF4 { get; init; }
    public int RareRateF4 { get; init; }
}
