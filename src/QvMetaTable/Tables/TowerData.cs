using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A floor of the challenge tower: one wave.</summary>
[CsvObject]
public sealed partial class TowerData
{
    public int Id { get; init; }
    public int StageNum { get; init; }
    [RowKey("tower_data")] public int NextStageId { get; init; }
    public int Difficulty { get; init; }
    public int TotalWave { get; init; }
    public int RecommendLevel { get; init; }
    public int W1M1Lv { get; init; }
    public int W1M1Turn { get; init; }
    public int W1M2Lv { get; init; }
    public int W1M2Turn { get; init; }
    public int W1M3Lv { get; init; }
    public int W1M3Turn { get; init; }
    public int W1M4Lv { get; init; }
    public int W1M4Turn { get; init; }
    public int W1M5Lv { get; init; }
    public int W1M5Turn { get; init; }
    [MusicName] public string? BgmW1 { get; init; }
    [PictureName] public string? IngameBg { get; init; }
    [PictureName] public string? DeckSetupBg { get; init; }
    [StringKey] public string? StrDesc { get; init; }

    /// <summary>Row of stage_effect_data, in spite of its name.</summary>
    [RowKey("stage_effect_data")] public int StageEffectType { get; init; }
    [RowKey("unit_formation_data")] public int W1FormationId { get; init; }
    [RowKey("monster_data")] public int W1M1Unit { get; init; }
    [RowKey("monster_data")] public int W1M2Unit { get; init; }
    [RowKey("monster_data")] public int W1M3Unit { get; init; }
    [RowKey("monster_data")] public int W1M4Unit { get; init; }
    [RowKey("monster_data")] public int W1M5Unit { get; init; }
    [MapName] public string? MapAsset { get; init; }
    [DataName("ImageGuideData/{0}")] public string? ImageGuideAsset { get; init; }

    /// <summary>Rows of tower_conditions_victory_data.</summary>
    public int ConditionVictory1 { get; init; }
    public int ConditionVictory2 { get; init; }
    public int ConditionVictory3 { get; init; }
    public int ApCost { get; init; }
    [RowKey("reward_data")] public int FirstRewardId { get; init; }
    [RowKey("reward_data")] public int RepeatRewardId { get; init; }
    [RowKey("reward_data")] public int ConditionVictoryReward1 { get; init; }
    [RowKey("reward_data")] public int ConditionVictoryReward2 { get; init; }
    [RowKey("reward_data")] public int ConditionVictoryReward3 { get; init; }

    /// <summary>Whether the list of main rewards shows the floor.</summary>
    public bool IsMainReward { get; init; }

    public override string ToString() => RowText.Of(this);
}
