using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A stage of a sky island.</summary>
[CsvObject]
public sealed partial class SkyIslandStageData : WaveStageData
{
    public SkyIslandStageData()
    {
    }

    public SkyIslandStageData(int id, IslandType islandType) => (Id, IslandType) = (id, islandType);

    public IslandType IslandType { get; init; }
    public IslandDifficulty Difficulty { get; init; }

    [RowKey("stage_effect_data")] public int StageEffect { get; init; }
    public int RecommendPower { get; init; }

    public override string ToString() => RowText.Of(
        this,
        nameof(Id), nameof(NextStageId), nameof(StageNum), nameof(IslandType), nameof(Difficulty), nameof(MainBoss), nameof(BossEffect),
        nameof(ImageGuideAsset), nameof(StageEffect), nameof(RecommendPower), nameof(TotalWave), nameof(ApCost), nameof(WLvMin), nameof(WLvMax),
        nameof(Unit1), nameof(Unit2), nameof(Unit3), nameof(SpecialUnit), nameof(MapAsset), nameof(WBM1Lv), nameof(WBM1Turn), nameof(WBM2Lv),
        nameof(WBM2Turn), nameof(WBM3Lv), nameof(WBM3Turn), nameof(WBM4Lv), nameof(WBM4Turn), nameof(WBM5Lv), nameof(WBM5Turn), nameof(BgmW1), nameof(BgmW2),
        nameof(BgmW3), nameof(BgmW4), nameof(BgmWB), nameof(StageBg), nameof(IngameBg_01), nameof(IngameBg_02), nameof(WBFormationId), nameof(WBM1Unit),
        nameof(WBM2Unit), nameof(WBM3Unit), nameof(WBM4Unit), nameof(WBM5Unit), nameof(W1FormationId), nameof(W2FormationId), nameof(W3FormationId),
        nameof(W4FormationId), nameof(StrChapter), nameof(StrStage), nameof(ClearRewardId));
}
