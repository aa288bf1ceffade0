using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Battle.Units;
using Game.Requests;
using QvApiModels.Hero;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;
using QvApiModels.SkyIsland;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using GameMode = QvMetaTable.Defines.GameMode;

namespace Game.Battle.Modes;

/// <summary>A stage of an island in the sky. Each island has blocks of its own.</summary>
public sealed class SkyIslandStageManager : IngameStageManager
{
    private SkyIslandStageCustomData _stageData = null!;
    private List<CursedHero> _curses = [];

    public override GameMode Mode => GameMode.Sky_Island;

    protected override string WaveStr => "Ingame_UI_Info_SkyIsland";

    protected override int[] WaveStrParams => [CurrentWave, TotalWave];

    protected override int WaveBossId => _stageData.GetMainBossId;

    protected internal override bool HasSpecialGimmicks => true;

    private InGameVerificationLog Log => new() { Steps = Steps };

    /// <param name="curses">What the clowns have done to the player's heroes so far. The battle adds to it.</param>
    public void Initialize(int stageId, int targetWave, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, List<CursedHero> curses)
    {
        _stageData = new SkyIslandStageCustomData(Tables.SkyIslandStageRepository.GetOrThrow(stageId), Waves);
        var row = _stageData.Data;
        Initialize(heroes, row.MapAsset);
        Show.SetField(row.IngameBg_01, row.IngameBg_02);
        Show.SetImageGuide(row.ImageGuideAsset);
        TotalWave = row.TotalWave;
        SetWave(targetWave, WaveData(targetWave));
        SetLevelGapConst(row.WLvMax);
        _curses = curses;
        if (row.IslandType == IslandType.Circus) AddInfluencer(new CircusIslandInfluencer(this, curses, SendCurses));
        else AddStageEffect(row.StageEffect);
    }

    protected override WaveData WaveData(int wave) => _stageData.GetWaveData(wave, includeSpecialUnit: true);

    protected override ExtractType ReportedStep => ExtractType.Wave;

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.SkyIsland;
        if (isClear is { } hasWon) request.ClientResultAsync(hasWon, own, GetEnemies(report));
        else request.ClientWaveAsync(own, GetEnemies(report));
    }

    protected override void SendResult(bool isClear)
    {
        if (!CanReport(static () => Data.SkyIsland.CurrentDeck?.HeroMetaIds)) return;
        ReportStatistics(isClear);
        var (request, deck, stageId) = (Game.NetworkHandler.SkyIsland, Data.SkyIsland.CurrentDeck?.Deck, _stageData.Data.Id);
        if (isClear) request.ClearStageAsync(deck, stageId, Log, NetworkHandler.TransactionId, _curses, OnResClearSkyIslandStage, LeaveAsInvalid);
        else request.FailAsync(deck, stageId, Log, NetworkHandler.TransactionId, _curses, _ => Leave(), LeaveAsInvalid);
    }

    protected override void SendContinueNetwork() => Game.NetworkHandler.SkyIsland.ContinueStageAsync(
        _stageData.Data.Id, answer => OnContinued(answer.ContinueCount, answer.Consumes), LeaveAsInvalid);

    private void OnResClearSkyIslandStage(StageClearResponse answer)
    {
        float levelBefore = TakeRewards(answer);
        Data.SkyIsland.StageClearRes(answer);

        // Each island takes an energy of its own, and whoever goes on at once needs to know what is left of it.
        Data.Ap.RequestInventoryMonoAp(Data.GameMode.NeedCurrencyId, null);
        ShowResult(new BattleResult.Stage(answer, levelBefore, _stageData.Data.Id, _stageData.Data.NextStageId));
    }

    /// <summary>A curse stays, however the battle ends.</summary>
    private void SendCurses()
    {
        if (!Setting.IsOffline) Game.NetworkHandler.SkyIsland.CursedHerosAsync(_stageData.Data.Id, _curses, null, donStageError: static () => { });
    }

    protected override IEnumerator Explain() => Show.ShowImageGuideIfNeeded(_stageData.Data.ImageGuideAsset);
}
