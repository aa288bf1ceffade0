/*
 * Carries one CSV row for a pass level, with a free reward, a season pass reward and what it takes
 * to unlock the next level. Rows of one pass share a GroupNum.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A level of an event season pass.</summary>
[CsvObject]
public sealed class EventSeasonPassRewardData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public int PointLv { get; init; }
    public int LvUpGoalPoint { get; init; }
    [RowKey("reward_data")] public int FreeRewardId { get; init; }
    public ItemDisplayType FreeDisplayType { get; init; }
    [RowKey("reward_data")] public int SeasonPassRewardId { get; init; }
    public ItemDisplayType SeasonPassDisplayType { get; init; }
    public NextLvUnlockType NextLvUnlockType { get; init; }
    /// <summary>
    /// Read together with the type before it and the amount after it, since the id alone gives only
    /// the currency.
    /// </summary>
    [RowKey("currency_data")] public int NextLvUnlockId { get; init; }
    public int NextLvUnlockAmount { get; init; }

    /// <summary>The points from this level to the next.</summary>
    public int NextLvUnlockPoint { get; init; }
}
