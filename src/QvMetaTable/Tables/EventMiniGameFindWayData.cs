using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>The rules of the path-finding mini-game.</summary>
[CsvObject]
public sealed class EventMiniGameFindWayData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public string? MinimiResource1 { get; init; }
    public string? MinimiResource2 { get; init; }
    public string? MinimiResource3 { get; init; }
    public string? MinimiResource4 { get; init; }
    public string? MinimiResource5 { get; init; }
    public string? MinimiResource6 { get; init; }

    /// <summary>The score from which four figures walk at once.</summary>
    public int FourMinimiAppearPoint { get; init; }
    public int SixMinimiAppearPoint { get; init; }
    public int PlayTimeSecond { get; init; }
    public int FeverTimeGoal { get; init; }
    public int FeverTimeMinimiValue { get; init; }
    public int FeverTimeSecond { get; init; }

    /// <summary>Games a day.</summary>
    public int DailyClearCount { get; init; }
    public string? GameRuleAsset { get; init; }
    public string? StrTotalPointReward { get; init; }
    public string? TotalPointRewardImg { get; init; }
    public int PointPerPlayReward { get; init; }
    public int PlayRewardId { get; init; }
    public int MaxPlayRewardCount { get; init; }
    public int PointRewardGroupId { get; init; }
    public int RankingRewardGroupId { get; init; }
}
