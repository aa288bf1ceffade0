using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Battle.Skills;
using Game.Battle.Units;
using QvApiModels.Guild.Raid;
using QvApiModels.Hero;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Custom;
using QvMetaTable.Tables;
using QvSdk;
using GameMode = QvMetaTable.Defines.GameMode;

namespace Game.Battle.Modes;

/// <summary>
/// An attack on the boss against whom a whole guild fights. It is over when the time is up. Boosts of the colour that beats him make all good blows of
/// the guild stronger, up to a limit.
/// </summary>
public sealed class GuildRaidStageManager : RaidStageManager<FieldRaidBoss>
{
    /// <summary>All boosts of this battle.</summary>
    private readonly List<InGameStep> _boosts = [];

    private GuildRaidBossListData _row = null!;
    private int _bonusBefore;
    private int _bonus;

    /// <summary>The bonus as it was when the turn began.</summary>
    private int _bonusAtTurn;

    public override GameMode Mode => GameMode.GuildRaid;

    public override float StrongBlockBonus => _bonus * 0.0001f;

    protected override string WaveStr => "Guild_Raid_Level";

    protected override int[] WaveStrParams => [Boss.RaidLv];

    /// <param name="raid">How the boss stands, after all attacks of the guild.</param>
    public void Initialize(Raid raid, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        _row = Tables.GuildRaidBossListRepository.GetOrThrow(raid.RaidBossId);
        _bonus = _bonusAtTurn = _bonusBefore = raid.AdditiveDamageF2;
        Initialize(heroes, mapAsset: null);
        TeamManager.AddTeam(new FieldRaidBossTeam(this));
        Show.SetField(_row.IngameBg_01, _row.IngameBg_02);
        Show.SetImageGuide(_row.ImageGuideAsset);
        var boss = new RaidBossAwayData(raid.MonsterId, raid.MonsterLevel, turn: 1, raid.RaidBossId, raid.CurrentHp, raid.MaxHp);
        SetWave(1, new WaveData(_row.RaidFormationId, _row.RaidBgm, [boss], HasBossEffect: false));
        Show.ShowTotalDamage(0);
    }

    protected override IEnumerator Explain() => Show.ShowImageGuideIfNeeded(_row.ImageGuideAsset);

    protected override void OnBattleStarted() => BeginTimeAttack(_row.PlayTime);

    protected override IEnumerator EndTurn()
    {
        yield return base.EndTurn();
        ShowTotalDamage();
        _bonusAtTurn = _bonus;
        if (Setting.IsOffline || !IsUndecided) yield break;
        var sendTurn = SendTurn;
        Game.NetworkHandler.Guild.UpdateRaidAsync(Describe(), _ => sendTurn?.Invoke());
    }

    /// <summary>The server works the bonus out by itself, from the list of boosts.</summary>
    protected override void OnBoostUsed(int boostId, int slot)
    {
        _boosts.Add(new InGameStep
        {
            CommandType = InputCommandType.UseHelper,
            Value1 = (uint)(Setting.Helper?.HelperId ?? 0),
            Value2 = (uint)boostId,
            Value3 = (uint)slot,
        });
        var boost = Tables.BoostRepository.GetOrThrow(boostId);
        if (IngameUtil.Compare(IngameUtil.FromColorTypeToBlockType(boost.ColorType), Boss.ColorType) == ElementalComparity.Advantage)
            _bonus += Math.Clamp(boost.AddRaidColorDmgRateF2, 0, Math.Max(0, _row.StockMaxValue - _bonus));
    }

    protected override IEnumerator ShowEnd()
    {
        ShowTotalDamage();
        return Show.PlayRaidLogo();
    }

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var log = NetworkUtil.CopyToLogGuildRaid(Describe());
        log.AdditiveDamageF2 = isClear is null ? _bonus - _bonusAtTurn : _bonus;
        (log.BossTakeDamage, log.BossTakeDeltaHp, log.BossSkillUse, log.BossManaRecovery) = GetBossCounts(report);
        if (isClear is { } hasWon) Game.NetworkHandler.Guild.ClientGuildRaidResultAsync(hasWon, own, log);
        else SendTurn = () => Game.NetworkHandler.Guild.ClientGuildRaidUpdateAsync(own, log);
    }

    protected override void ReportEnd(bool isClear)
    {
        if (Setting.IsOffline)
        {
            ShowEndOfRaid();
            return;
        }

        if (!Owns(Data.Guild.RaidCurrentDeck?.HeroMetaIds))
        {
            LeaveAsInvalid();
            return;
        }

        ReportStatistics(isClear);
        var end = Describe();
        if (Boss.IsHpZero)
        {
            int next = Tables.GuildRaidBossCustomRepository.GetNextMonsterId(Boss.BossId, Boss.MetaId, Boss.Level);
            (end.MonsterLevel, end.MonsterId) = (next == Boss.MetaId ? Boss.Level + 1 : 1, next);
            end.RaidLevel = Tables.GuildRaidBossCustomRepository.GetRaidLv(Boss.BossId, end.MonsterId, end.MonsterLevel);
        }

        Game.NetworkHandler.Guild.ResultRaidAsync(
            end.RaidBossId, end.RaidLevel, end.MonsterId, end.MonsterLevel, end.TurnCount, end.PuzzleDamage, end.SkillDamage, end.InGameLog, isClear,
            _ => ShowEndOfRaid());
    }

    private void ShowEndOfRaid() => ShowResult(new BattleResult.GuildRaid(Boss, _bonusBefore, _bonus));

    private void ShowTotalDamage() => Show.ShowTotalDamage(BattleLog.GetLostHp(Boss.UId));

    private RaidUpdateRequest Describe() => new()
    {
        RaidBossId = Boss.BossId,
        RaidLevel = Boss.RaidLv,
        MonsterId = Boss.MetaId,
        MonsterLevel = Boss.Level,
        PuzzleDamage = int.CreateSaturating(PuzzleDamage),
        SkillDamage = SkillDamage,
        InGameLog = new InGameVerificationLog { Steps = [.. _boosts] },
    };
}
