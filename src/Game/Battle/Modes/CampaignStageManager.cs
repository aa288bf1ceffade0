using System.Collections;
using Game.Battle.Flow;
using QvApiModels.Hero;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Modes;

/// <summary>A stage of the road, or of the first story.</summary>
public sealed partial class CampaignStageManager : IngameStageManager
{
    private CampaignCustomData _campaignData = null!;
    private GameMode _mode = GameMode.Campaign;
    private AwayData[]? _customEnemies;

    public override GameMode Mode => _mode;

    protected override int WaveBossId => _campaignData.GetMainBossId;

    protected override string WaveStr => "Ingame_UI_Info_Campaign";

    protected override int[] WaveStrParams => [_campaignData.Data.Chapter, _campaignData.Data.Stage, CurrentWave, TotalWave];

    public void InitializeNormalStage(int stageId, int targetWave, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        Begin(new CampaignCustomData(Tables.CampaignRepository.GetOrThrow(stageId), Waves), targetWave, heroes);
        SetLevelGapConst(_campaignData.Data.WLvMax);
    }

    /// <summary>A test: the stage's first wave, with others in it.</summary>
    public void InitializeCustomStage(int stageId, AwayData[] enemies, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        _customEnemies = enemies;
        Begin(new CampaignCustomData(Tables.CampaignRepository.GetOrThrow(stageId), Waves), 1, heroes);
    }

    /// <summary>The heroes of the first story are lent, so that no level of the player's counts.</summary>
    public void InitializePrologueStage(int stageId, int targetWave, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        _mode = GameMode.Prologue;
        Begin(new CampaignCustomData(Tables.TutorialStageRepository.GetOrThrow(stageId), Waves), targetWave, heroes);
    }

    protected override ExtractType ReportedStep => ExtractType.Wave;

    protected override WaveData WaveData(int wave)
    {
        var data = _campaignData.GetWaveData(wave);
        if (wave > 1 || _customEnemies == null) return data;
        var places = Tables.UnitFormationRepository.GetValues().First(row => row.Count >= _customEnemies.Length);
        return data with { FormationId = places.Id, Monsters = _customEnemies };
    }

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.Campaign;
        if (isClear is { } hasWon) request.ClientResultAsync(hasWon, own, GetEnemies(report));
        else request.ClientWaveAsync(own, GetEnemies(report));
    }

    private void Begin(CampaignCustomData stage, int targetWave, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        _campaignData = stage;
        Initialize(heroes, stage.Data.MapAsset);
        Show.SetField(stage.Data.IngameBg_01, stage.Data.IngameBg_02);
        Show.SetImageGuide(stage.Data.ImageGuideAsset);
        TotalWave = stage.Data.TotalWave;
        SetWave(targetWave, WaveData(targetWave));
    }

    protected override IEnumerator Explain() => Show.ShowImageGuideIfNeeded(_campaignData.Data.ImageGuideAsset);

    protected override IEnumerator CoStartBattle()
    {
        yield return StartMultiWave();
        if (Ended) yield break;
        yield return GiveLesson(_campaignData.Data.Id);
    }
}
