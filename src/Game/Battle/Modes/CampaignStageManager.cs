using System.Collections;
using Game.Battle.Flow;
using QvApiModels.Hero;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Modes;

/// <summary>A stage of the road.</summary>
public sealed class CampaignStageManager : IngameStageManager
{
    private CampaignCustomData _campaignData = null!;

    public override GameMode Mode => GameMode.Campaign;

    protected override int WaveBossId => _campaignData.GetMainBossId;

    protected override string WaveStr => "Ingame_UI_Info_Campaign";

    protected override int[] WaveStrParams => [_campaignData.Data.Chapter, _campaignData.Data.Stage, CurrentWave, TotalWave];

    public void InitializeNormalStage(int stageId, int targetWave, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        Begin(Tables.CampaignCustomRepository.Get(stageId), targetWave, heroes);
        SetLevelGapConst(_campaignData.Data.WLvMax);
    }

    public override void StartBattleProcess()
    {
        base.StartBattleProcess();
        StartRoutine(CoStartBattle());
    }

    protected override WaveData WaveData(int wave) => _campaignData.GetWaveData(wave);

    private void Begin(CampaignCustomData stage, int targetWave, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        _campaignData = stage;
        Initialize(heroes, stage.Data.MapAsset);
        TotalWave = stage.Data.TotalWave;
        SetWave(targetWave, WaveData(targetWave));
    }

    private IEnumerator CoStartBattle()
    {
        yield return StartMultiWave();
        yield return StartTurn();
    }
}
