using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An entry that an expedition can bring home for the diary.</summary>
[CsvObject]
public sealed partial class ExpeditionDiaryData
{
    public int Id { get; init; }
    public DiaryType DiaryType { get; init; }

    /// <summary>The hero, helper or region that the entry is about.</summary>
    [Plain] public int TypeReferenceId { get; init; }
    [ScriptKey] public string? ScriptExpeditionDiary { get; init; }
    public int BonusPointValue { get; init; }
    public int RateF4 { get; init; }
    public ExpeditionRewardType RewardType { get; init; }
    [RowKey("item_data")] public int RewardId { get; init; }
    public int RewardCount { get; init; }
}
