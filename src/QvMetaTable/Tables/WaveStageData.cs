using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A stage that is fought in waves: up to four normal waves of drawn monsters, then a boss wave.</summary>
public abstract class WaveStageData
{
    public int Id { get; init; }

    /// <summary>The stage that opens next. 0 ends the way.</summary>
    [RowKey("campaign_data", "sky_island_stage_data", "tutorial_stage_data")] public int NextStageId { get; init; }

    /// <summary>The number as players see it.</summary>
    [Plain] public string? StageNum { get; init; }

    /// <summary>The name of the column that holds the main boss, such as WBM3Unit.</summary>
    [Plain] public string? MainBoss { get; init; }
    public bool BossEffect { get; init; }

    /// <summary>The last wave is the boss wave.</summary>
    public int TotalWave { get; init; }
    public int ApCost { get; init; }

    /// <summary>The level of the monsters in the normal waves.</summary>
    public int WLvMin { get; init; }

    /// <summary>The level against which the battle measures the player's heroes.</summary>
    public int WLvMax { get; init; }

    /// <summary>Monsters from which the normal waves are drawn. 0 for none.</summary>
    [RowKey("monster_data")] public int Unit1 { get; init; }
    [RowKey("monster_data")] public int Unit2 { get; init; }
    [RowKey("monster_data")] public int Unit3 { get; init; }
    [RowKey("monster_data")] public int SpecialUnit { get; init; }

    /// <summary>The boss wave.</summary>
    public int WBM1Lv { get; init; }
    public int WBM1Turn { get; init; }
    public int WBM2Lv { get; init; }
    public int WBM2Turn { get; init; }
    public int WBM3Lv { get; init; }
    public int WBM3Turn { get; init; }
    public int WBM4Lv { get; init; }
    public int WBM4Turn { get; init; }
    public int WBM5Lv { get; init; }
    public int WBM5Turn { get; init; }
    [MusicName] public string? BgmW1 { get; init; }
    [MusicName] public string? BgmW2 { get; init; }
    [MusicName] public string? BgmW3 { get; init; }
    [MusicName] public string? BgmW4 { get; init; }
    [MusicName] public string? BgmWB { get; init; }
    [PictureName] public string? StageBg { get; init; }
    [PictureName] public string? IngameBg_01 { get; init; }
    [PictureName] public string? IngameBg_02 { get; init; }
    [MapName] public string? MapAsset { get; init; }
    [RowKey("unit_formation_data")] public int WBFormationId { get; init; }
    [RowKey("monster_data")] public int WBM1Unit { get; init; }
    [RowKey("monster_data")] public int WBM2Unit { get; init; }
    [RowKey("monster_data")] public int WBM3Unit { get; init; }
    [RowKey("monster_data")] public int WBM4Unit { get; init; }
    [RowKey("monster_data")] public int WBM5Unit { get; init; }

    /// <summary>The formation also gives the number of monsters.</summary>
    [RowKey("unit_formation_data")] public int W1FormationId { get; init; }
    [RowKey("unit_formation_data")] public int W2FormationId { get; init; }
    [RowKey("unit_formation_data")] public int W3FormationId { get; init; }
    [RowKey("unit_formation_data")] public int W4FormationId { get; init; }
    [StringKey] public string? StrChapter { get; init; }
    [StringKey] public string? StrStage { get; init; }
    [RowKey("reward_data")] public int ClearRewardId { get; init; }
    [DataName("ImageGuideData/{0}")] public string? ImageGuideAsset { get; init; }

    public override string ToString() => RowText.Of(this);
}
