/*
 * Describes one league as plain columns: wins needed to rise, challenges, rewards, looks, matching
 * limits and the renewal price. Which reward columns must be filled depends on LeagueType, and the
 * Verify method of this class applies that rule. The row itself computes nothing.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A league: how to leave it upwards, what it pays and how it looks.</summary>
[CsvObject]
public sealed partial class LeagueWarData
{
    public int Id { get; init; }
    public LeagueType LeagueType { get; init; }
    public int NeedWinToPromote { get; init; }
    public int NeedWinToChampion { get; init; }
    public int FreeChallengeAmount { get; init; }
    public bool CanAddChance { get; init; }
    [RowKey("reward_data")] public int SeasonRewardId { get; init; }
    [RowKey("reward_data")] public int WinRewardId { get; init; }
    /// <summary>
    /// Verify looks this reward up by name only for leagues other than Master; ChampionRewardId
    /// takes its place there.
    /// </summary>
    [RowKey("reward_data")] public int PromotionRewardId { get; init; }
    [RowKey("reward_data")] public int ChampionRewardId { get; init; }
    [StringKey] public string? StrName { get; init; }
    [PictureName] public string? IngameBg { get; init; }
    [PictureName] public string? StageBg { get; init; }
    [MusicName] public string? Bgm { get; init; }
    public int MatchingDeckPowerLimit { get; init; }
    public int MatchingDeckPowerLowerLimit { get; init; }
    /// <summary>
    /// Change this together with RenewCostId, because the same id can mean a row in a different
    /// table.
    /// </summary>
    public RenewCostType RenewCostType { get; init; }

    /// <summary>Row of currency_data or of ap_currency_data, by the type.</summary>
    [RowKey("currency_data")] public int RenewCostId { get; init; }
    public int RenewCostValue { get; init; }
}
