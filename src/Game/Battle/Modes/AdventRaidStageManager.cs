using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Battle.Units;
using Game.Requests;
using QvApiModels.Advent;
using QvApiModels.Hero;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvSdk;

namespace Game.Battle.Modes;

/// <summary>
/// An attack on the leader of a parade. He grants so many turns, and then ends it himself. His wounds stay, so the server hears of them after each turn.
/// </summary>
public sealed class AdventRaidStageManager : RaidStageManager<AdventRaidBoss>
{
    /// <summary>The shape in which he was met.</summary>
    private AdventBossData _row = null!;
    private int _lobbyId;

    public override GameMode Mode => GameMode.Advent;

    protected internal override bool HasSpecialGimmicks => true;

    /// <summary>His wounds stay. The next attack begins at the parade.</summary>
    protected override bool CanContinue => false;

    protected override string WaveStr => Tables.MonsterRepository.GetOrThrow(_row.MonsterId).StrName ?? "";

    /// <param name="raid">How the boss stands, after all earlier attacks.</param>
    /// <param name="lobbyId">The parade.</param>
    /// <param name="operationId">What the player has chosen for this march, or 0.</param>
    public void Initialize(AdventBossRaid raid, int lobbyId, int operationId, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        _row = Tables.AdventBossRepository.GetOrThrow(raid.BossId);
        _lobbyId = lobbyId;
        Initialize(heroes, _row.MapAssets);
        Show.SetField(_row.IngameBg1, _row.IngameBg2);
        Show.SetImageGuide(_row.ImageGuideAsset);
        var boss = new AdventBossAwayData(_row.MonsterId, raid.Level, turn: 1, raid.BossListId, raid.CurrentHp, raid.MaxHp);
        SetWave(1, new WaveData(_row.StageFormationId, _row.StageBgm, [boss], HasBossEffect: false));
        AddStageEffect(_row.StageEffect);
        AddStageEffect(Tables.AdventOperationRepository.Get(operationId)?.StageEffectId ?? 0);
    }

    protected override IEnumerator Explain() => Show.GreetBoss(_row);

    protected override void OnBattleStarted() => SetLeftTurn(_row.PlayTurn);

    protected override IEnumerator EndTurn()
    {
        yield return base.EndTurn();
        if (Ended) yield break;
        AddLeftTurn(-1);
        if (ExpiredLeftTurn)
        {
            yield return StartRoutine(Show.Play(Boss.Row.FailFx, Boss));
            AllKillUnits(TeamType.Card);
        }

        if (Setting.IsOffline || !IsUndecided) yield break;
        var now = Describe();
        var sendTurn = SendTurn;
        Game.NetworkHandler.Advent.UpdateRaidAsync(
            now.AdventLobbyId, now.BossListId, now.BossId, now.Level, now.Hp, now.PuzzleDamage, now.SkillDamage, now.Restore, now.Combo, _ => sendTurn?.Invoke());
    }

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var log = NetworkUtil.CopyToLogAdventRaid(Describe());
        log.BossMaxHp = Boss.MaxHp;
        (log.BossTakeDamage, log.BossTakeDeltaHp, log.BossSkillUse, log.BossManaRecovery) = GetBossCounts(report);
        if (isClear is { } hasWon) Game.NetworkHandler.Advent.ClientAdventRaidResultAsync(hasWon, own, log);
        else SendTurn = () => Game.NetworkHandler.Advent.ClientAdventRaidUpdateAsync(own, log);
    }

    protected override void ReportEnd(bool isClear)
    {
        if (Setting.IsOffline)
        {
            ShowResult(new BattleResult.AdventRaid(Boss, new AdventRaidResultResponse { IsClear = Boss.IsBeaten }));
            return;
        }

        if (!Owns(Data.Advent.CurrentDeck?.HeroMetaIds))
        {
            LeaveAsInvalid();
            return;
        }

        // Whoever gives up right after the last blow has won all the same.
        if (Boss.IsHpZero) isClear = Boss.IsBeaten;
        ReportStatistics(isClear);
        var end = Describe();
        if (Boss.CanRevive)
        {
            int next = Tables.AdventBossRepository.GetNextMonsterId(Boss.ListId, Boss.MetaId, Boss.Level);
            (end.Level, end.BossId) = (next == Boss.MetaId ? Boss.Level + 1 : 1, Tables.AdventBossRepository.Get(Boss.ListId, next).Id);
        }

        Game.NetworkHandler.Advent.ResultRaidAsync(
            NetworkHandler.TransactionId, isClear, end.AdventLobbyId, end.BossListId, end.BossId, end.Level, end.Hp, end.PuzzleDamage, end.SkillDamage, end.Restore,
            end.Combo, OnResRaidResult);
    }

    private void OnResRaidResult(AdventRaidResultResponse answer)
    {
        if (answer.IsClear)
        {
            Data.Advent.SetCurrentAdventRaidCleared();
            TakeRewards(answer);
        }

        ShowResult(new BattleResult.AdventRaid(Boss, answer));
    }

    private AdventRaidUpdateRequest Describe() => new()
    {
        AdventLobbyId = _lobbyId,
        BossListId = Boss.ListId,
        BossId = Boss.Row.Id,
        Level = Boss.Level,
        Hp = Boss.CurrentHp,
        PuzzleDamage = PuzzleDamage,
        SkillDamage = SkillDamage,
        Restore = TeamManager.GetUnits(TeamType.Card).Sum(hero => BattleLog.Get(ExtractType.Total, hero.UId, LogValue.HpRecovery)),
        Combo = BattleLog.GetCombo(ExtractType.Total),
    };
}
