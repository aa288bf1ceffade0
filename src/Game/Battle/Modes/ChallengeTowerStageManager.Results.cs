using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Battle.Units;
using Game.Requests;
using QvApiModels.ChallengeTower;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;
using QvCore.Puzzle.Common;

namespace Game.Battle.Modes;

/// <content>The log by which the server rates the floor, and its rating.</content>
public sealed partial class ChallengeTowerStageManager
{
    private int Power => TeamManager.GetUnits(TeamType.Card).Sum(static hero => Data.Hero.GetUnitPower(hero.MetaId));

    private long Heal => TeamManager.GetUnits(TeamType.Card).Sum(hero => BattleLog.Get(ExtractType.Total, hero.UId, LogValue.TakeHpRecovery));

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.ChallengeTower;
        if (isClear is { } hasWon) request.ClientResultAsync(hasWon, own, GetEnemies(report));
        else request.ClientWaveAsync(own, GetEnemies(report));
    }

    protected override void SendResult(bool isClear)
    {
        if (Setting.IsOffline)
        {
            EndOffline(isClear);
            return;
        }

        ReportStatistics(isClear);
        var (request, troop) = (Game.NetworkHandler.ChallengeTower, Data.ChallengeTower.CurrentDeck);
        if (!isClear) request.FailAsync(troop?.Deck, _towerData.Id, new InGameVerificationLog { Steps = Steps }, _ => Leave(), LeaveAsInvalid);
        else if (Owns(troop?.HeroMetaIds))
            request.UpdateClearAsync(troop?.Deck, _towerData.Id, CreateLog(), NetworkHandler.TransactionId, OnResClearChallengeStage, LeaveAsInvalid);
        else LeaveAsInvalid();
    }

    protected override void SendContinueNetwork() => Game.NetworkHandler.ChallengeTower.ContinueStageAsync(
        _towerData.Id, answer => OnContinued(answer.ContinueCount, answer.Consumes), LeaveAsInvalid);

    /// <summary>Back to the floor.</summary>
    protected override void ReturnToLobby(IngameScene scene) => scene.ToLobbyContentWithStage(_towerData.Id);

    private InGameVerificationLog CreateLog() => new()
    {
        Seed = Match3GameSystem.Seed,
        Steps = Steps,
        HealAmount = int.CreateSaturating(Heal),
        BattlePowers = (uint)Power,
        DeathCount = _heroDeadCount,
        BlockDestroyCount = Enumerable.Range((int)BlockType.Red, 5).Sum(color => BattleLog.GetRemovedCount(ExtractType.Total, (BlockType)color)),
        MaxCombo = BattleLog.GetCombo(ExtractType.Total),
    };

    private void OnResClearChallengeStage(StageClearResponse answer)
    {
        var tower = Data.ChallengeTower;
        long best = tower.GetClearedData(_towerData.Id)?.MaxScore ?? 0;
        float levelBefore = TakeRewards(answer);
        var cleared = answer.CurrentClearedStage ?? new Stage();
        tower.AddClearedStage(_towerData.Id);
        if (this == null) return;
        ShowResult(new BattleResult.Floor(
            answer, levelBefore, _towerData.Id, _towerData.NextStageId,
            [cleared.Condition1Cleared, cleared.Condition2Cleared, cleared.Condition3Cleared],
            new TowerScore(cleared.MaxScore, best, PlayTurn, BattleLog.GetCombo(ExtractType.Total), Heal, Power, Array.ConvertAll(Conditions, IsClearCondition))));
    }

    /// <summary>Without a server one floor follows the other.</summary>
    private void EndOffline(bool isClear)
    {
        if (IngameScene == null) return;
        if (isClear && _towerData.NextStageId != 0) Data.ChallengeTower.SetTowerDataToPlay(_towerData.NextStageId);
        Leave();
    }
}
