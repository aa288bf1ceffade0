using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A band of the top ranks of an advent season and its reward.</summary>
[CsvObject]
public sealed class AdventChallengerRewardData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    [StringKey] public string? RankStr { get; init; }

    /// <summary>The band begins above the minimum and ends with the maximum.</summary>
    public int MinRankingConstant { get; init; }
    public int MaxRankingConstant { get; init; }
    [RowKey("mail_data.TemplateId")] public int TemplateId { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
