using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Requests;
using QvApiModels.Advent;
using QvApiModels.Hero;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Modes;

/// <summary>A battle for a float of a parade. How old its monsters are depends on the operation that the player has chosen.</summary>
public sealed class AdventFieldStageManager : IngameStageManager
{
    private AdventCustomData _adventData = null!;
    private int _fieldId;
    private int _lobbyId;
    private int _fieldMobLv;

    public override GameMode Mode => GameMode.Advent;

    protected override string WaveStr => "Ingame_UI_Info_Advent";

    protected override int[] WaveStrParams => [CurrentWave, TotalWave];

    protected override int WaveBossId => _adventData.GetMainBossId;

    /// <param name="lobbyId">The parade.</param>
    /// <param name="operationId">0 for none.</param>
    public void Initialize(int fieldId, int fieldMobLv, int lobbyId, int operationId, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        (_fieldId, _fieldMobLv, _lobbyId) = (fieldId, fieldMobLv, lobbyId);
        _adventData = new AdventCustomData(Tables.AdventRepository.GetOrThrow(Tables.AdventFieldRepository.GetOrThrow(fieldId).AdventId), Waves);
        var row = _adventData.Data;
        Initialize(heroes, row.MapAsset);
        Show.SetField(row.IngameBg1, row.IngameBg2);
        Show.SetImageGuide(row.ImageGuideAsset);
        TotalWave = row.TotalWave;
        SetWave(1, WaveData(1));
        SetLevelGapConst(fieldMobLv);
        AddStageEffect(row.StageEffect);
        AddStageEffect(Tables.AdventOperationRepository.Get(operationId)?.StageEffectId ?? 0);
    }

    protected override WaveData WaveData(int wave) => _adventData.GetWaveData(wave, _fieldMobLv);

    protected override ExtractType ReportedStep => ExtractType.Wave;

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.Advent;
        if (isClear is { } hasWon) request.ClientAdventFieldResultAsync(hasWon, own, GetEnemies(report));
        else request.ClientAdventFieldWaveAsync(own, GetEnemies(report));
    }

    protected override void SendResult(bool isClear)
    {
        if (!CanReport(static () => Data.Advent.CurrentDeck?.HeroMetaIds)) return;
        ReportStatistics(isClear);
        Game.NetworkHandler.Advent.ResultFieldAsync(isClear, _lobbyId, _fieldId, Data.Advent.CurrentDeck?.Deck, OnResAdventField);
    }

    protected override void SendContinueNetwork() => Game.NetworkHandler.Advent.ContinueStageAsync(
        NetworkHandler.TransactionId, _lobbyId, _fieldId, answer => OnContinued(answer.ContinueCount, answer.Consumes));

    /// <summary>The server decides whether it was won: the parade may have moved on meanwhile.</summary>
    private void OnResAdventField(AdventFieldResultResponse answer)
    {
        if (answer.IsClear) ShowResult(new BattleResult.Stage(answer, TakeRewards(answer), StageId: 0, NextStageId: 0));
        else Leave();
    }

    protected override IEnumerator Explain() => Show.ShowGuideOnceInSeason(_adventData.Data.ImageGuideAsset);
}
