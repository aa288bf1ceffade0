using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A band of ranks of an advent season, the tier that it gives and its reward.</summary>
[CsvObject]
public sealed class AdventTierRewardData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public AdventTierType TierType { get; init; }
    [StringKey] public string? StrName { get; init; }
    [RowKey("mail_data.TemplateId")] public int TemplateId { get; init; }

    /// <summary>Whether the band counts ranks, or percentiles of the players behind the first 100.</summary>
    public ValueConfigType ValueConfigType { get; init; }

    /// <summary>Bands begin above the minimum and end with the maximum.</summary>
    public int MinRankingConstant { get; init; }
    public int MaxRankingConstant { get; init; }
    public int MinRankingPercentage { get; init; }
    public int MaxRankingPercentage { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
