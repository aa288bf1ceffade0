/*
 * Carries one CSV row with the settings of a mini-game: the figures that walk, the scores that
 * bring more of them, the fever phase, the daily limit and the rewards. Rewards hang on it in two
 * ways: PlayRewardId names a reward_data row directly, while the two group columns each lead to a
 * set of rows in a table of their own.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>The rules of the path-finding mini-game.</summary>
[CsvObject]
public sealed class EventMiniGameFindWayData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    /// <summary>
    /// The value fills both places in the pattern, so a name of "abc" leads to
    /// FleaMarket/Spine/Customer/abc/minimi_abc_SkeletonData.
    /// </summary>
    [SkeletonName("FleaMarket/Spine/Customer/{0}/minimi_{0}_SkeletonData")]
    public string? MinimiResource1 { get; init; }
    [SkeletonName("FleaMarket/Spine/Customer/{0}/minimi_{0}_SkeletonData")]
    public string? MinimiResource2 { get; init; }
    [SkeletonName("FleaMarket/Spine/Customer/{0}/minimi_{0}_SkeletonData")]
    public string? MinimiResource3 { get; init; }
    [SkeletonName("FleaMarket/Spine/Customer/{0}/minimi_{0}_SkeletonData")]
    public string? MinimiResource4 { get; init; }
    [SkeletonName("FleaMarket/Spine/Customer/{0}/minimi_{0}_SkeletonData")]
    public string? MinimiResource5 { get; init; }
    [SkeletonName("FleaMarket/Spine/Customer/{0}/minimi_{0}_SkeletonData")]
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
    [DataName("GameRuleData/{0}")] public string? GameRuleAsset { get; init; }
    [StringKey] public string? StrTotalPointReward { get; init; }
    [SpriteName] public string? TotalPointRewardImg { get; init; }
    public int PointPerPlayReward { get; init; }
    [RowKey("reward_data")] public int PlayRewardId { get; init; }
    public int MaxPlayRewardCount { get; init; }
    /// <summary>
    /// Matched against GroupNum of the point reward table and not its Id, so one number here stands
    /// for a whole ladder of point totals.
    /// </summary>
    [RowKey("event_mini_game_point_reward_data.GroupNum")] public int PointRewardGroupId { get; init; }
    [RowKey("event_mini_game_ranking_reward_data.GroupNum")] public int RankingRewardGroupId { get; init; }
}
