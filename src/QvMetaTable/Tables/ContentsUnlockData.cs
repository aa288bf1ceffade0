using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>When a part of the game opens.</summary>
[CsvObject]
public sealed class ContentsUnlockData
{
    public int Id { get; init; }
    public ContentsType ContentsType { get; init; }
    public UnlockType UnlockType { get; init; }
    public int UserLevel { get; init; }
    [RowKey("campaign_data")] public int CampaignStageId { get; init; }

    /// <summary>The hint for players who come too early.</summary>
    [StringKey] public string? StringId { get; init; }
}
