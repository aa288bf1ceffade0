/*
 * Carries the columns that a campaign stage adds to WaveStageData, and the text form of the whole
 * row. The values are set only at initialisation, and Verify in the other part of the class reads
 * them together with the inherited ones. Verify demands that AutoRewardId leads to a reward of
 * type Multiply, so not every row of reward_data will do.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A stage of the campaign.</summary>
[CsvObject]
public sealed partial class CampaignData : WaveStageData
{
    public int Chapter { get; init; }
    public int Stage { get; init; }
    public CampaignDifficulty Difficulty { get; init; }
    [MusicName] public string? BgmChapter { get; init; }
    public int ChapterNum { get; init; }
    [RowKey("unit_formation_data")] public int W5FormationId { get; init; }

    /// <summary>What the flea market earns while its customers come from this stage.</summary>
    [RowKey("reward_data")] public int AutoRewardId { get; init; }

    /// <summary>
    /// The names go through nameof, so renaming a property without changing it here breaks the
    /// build. A new property gives no such signal: it stays out of this list until it is added by
    /// hand.
    /// </summary>
    public override string ToString() => RowText.Of(
        this,
        nameof(Id), nameof(Chapter), nameof(Stage), nameof(NextStageId), nameof(StageNum), nameof(Difficulty), nameof(MainBoss), nameof(BossEffect),
        nameof(TotalWave), nameof(ApCost), nameof(WLvMin), nameof(WLvMax), nameof(Unit1), nameof(Unit2), nameof(Unit3), nameof(SpecialUnit), nameof(WBM1Lv),
        nameof(WBM1Turn), nameof(WBM2Lv), nameof(WBM2Turn), nameof(WBM3Lv), nameof(WBM3Turn), nameof(WBM4Lv), nameof(WBM4Turn), nameof(WBM5Lv),
        nameof(WBM5Turn), nameof(BgmChapter), nameof(BgmW1), nameof(BgmW2), nameof(BgmW3), nameof(BgmW4), nameof(BgmWB), nameof(ChapterNum), nameof(StageBg),
        nameof(IngameBg_01), nameof(IngameBg_02), nameof(MapAsset), nameof(WBFormationId), nameof(WBM1Unit), nameof(WBM2Unit), nameof(WBM3Unit),
        nameof(WBM4Unit), nameof(WBM5Unit), nameof(W1FormationId), nameof(W2FormationId), nameof(W3FormationId), nameof(W4FormationId), nameof(W5FormationId),
        nameof(StrChapter), nameof(StrStage), nameof(ClearRewardId), nameof(AutoRewardId), nameof(ImageGuideAsset));
}
