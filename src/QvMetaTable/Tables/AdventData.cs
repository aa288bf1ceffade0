using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A battle of an advent field: up to three waves of monsters.</summary>
[CsvObject]
public sealed class AdventData : IAdventClearRewards
{
    public int Id { get; init; }

    /// <summary>The name of the column that holds the main boss, such as W2M3Unit.</summary>
    [Plain] public string? MainBoss { get; init; }
    public bool BossEffect { get; init; }
    public int TotalWave { get; init; }
    [RowKey("stage_effect_data")] public int StageEffect { get; init; }
    [MapName] public string? MapAsset { get; init; }

    /// <summary>The formation also gives the number of monsters.</summary>
    [RowKey("unit_formation_data")] public int W1FormationId { get; init; }
    [RowKey("monster_data")] public int W1M1Unit { get; init; }
    public int W1M1Turn { get; init; }
    [RowKey("monster_data")] public int W1M2Unit { get; init; }
    public int W1M2Turn { get; init; }
    [RowKey("monster_data")] public int W1M3Unit { get; init; }
    public int W1M3Turn { get; init; }
    [RowKey("monster_data")] public int W1M4Unit { get; init; }
    public int W1M4Turn { get; init; }
    [RowKey("monster_data")] public int W1M5Unit { get; init; }
    public int W1M5Turn { get; init; }
    [RowKey("unit_formation_data")] public int W2FormationId { get; init; }
    [RowKey("monster_data")] public int W2M1Unit { get; init; }
    public int W2M1Turn { get; init; }
    [RowKey("monster_data")] public int W2M2Unit { get; init; }
    public int W2M2Turn { get; init; }
    [RowKey("monster_data")] public int W2M3Unit { get; init; }
    public int W2M3Turn { get; init; }
    [RowKey("monster_data")] public int W2M4Unit { get; init; }
    public int W2M4Turn { get; init; }
    [RowKey("monster_data")] public int W2M5Unit { get; init; }
    public int W2M5Turn { get; init; }
    [RowKey("unit_formation_data")] public int W3FormationId { get; init; }
    [RowKey("monster_data")] public int W3M1Unit { get; init; }
    public int W3M1Turn { get; init; }
    [RowKey("monster_data")] public int W3M2Unit { get; init; }
    public int W3M2Turn { get; init; }
    [RowKey("monster_data")] public int W3M3Unit { get; init; }
    public int W3M3Turn { get; init; }
    [RowKey("monster_data")] public int W3M4Unit { get; init; }
    public int W3M4Turn { get; init; }
    [RowKey("monster_data")] public int W3M5Unit { get; init; }
    public int W3M5Turn { get; init; }
    [MusicName] public string? BgmW1 { get; init; }
    [MusicName] public string? BgmW2 { get; init; }
    [MusicName] public string? BgmW3 { get; init; }
    [PictureName] public string? StageBg { get; init; }
    [PictureName] public string? IngameBg1 { get; init; }
    [PictureName] public string? IngameBg2 { get; init; }
    [RowKey("reward_data")] public int EasyClearRewardId { get; init; }
    [RowKey("reward_data")] public int NormalClearRewardId { get; init; }
    [RowKey("reward_data")] public int HardClearRewardId { get; init; }
    [RowKey("reward_data")] public int ExtremeClearRewardId { get; init; }
    [RowKey("reward_data")] public int HellClearRewardId { get; init; }
    [DataName("ImageGuideData/{0}")] public string? ImageGuideAsset { get; init; }
}
