using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Units;
using QvApiModels.Guild.War;
using QvApiModels.Hero;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Modes;

/// <summary>An attack on a member of the other guild. Defenders keep their wounds, so the server hears of them after each turn.</summary>
public sealed class GuildWarStageManager : RivalStageManager
{
    private (int Rank, long UserId) _defender;

    public override GameMode Mode => GameMode.GuildWar;

    protected override StatRateType RateType => StatRateType.GuildWar;

    private List<BattleUnit> Defenders => [.. TeamManager.GetUnits(TeamType.Field).Select(static unit => new BattleUnit
    {
        Id = unit.UId,
        UnitMetaId = unit.MetaId,
        CurrentHp = unit.CurrentHp,
        MaxHp = unit.MaxHp,
    })];

    /// <param name="defender">The place among the other guild's members, and who it is.</param>
    public void Initialize(
        GuildWarData? field, (int Rank, long UserId) defender, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, IEnumerable<WarMemberStateUnit>? rivals,
        IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        _defender = defender;
        Begin(heroes, rivals, fateBuffs, field?.IngameBg, field?.Bgm);
    }

    /// <summary>Their full health is the one that the server has worked out.</summary>
    protected override HeroAwayData GetAwayData(HeroInventoryUnitWithCostume hero, int turn, Stat stat)
    {
        var defender = (WarMemberStateUnit)hero;
        stat[StatType.Hp] = defender.MaxHp;
        return new WarMemberAwayData(
            hero.UnitMetaId, hero.Level, turn, hero.SkillLevels ?? [], hero.CostumeMetaId, hero.PromoteCount, stat, defender.CurrentHp);
    }

    protected override void OnBattleStarted() => BeginDuelTime();

    protected override IEnumerator EndTurn()
    {
        yield return base.EndTurn();
        if (Setting.IsOffline || !IsUndecided) yield break;
        var sendTurn = SendTurn;
        Game.NetworkHandler.Guild.UpdateWarBattleAsync(_defender.Rank, _defender.UserId, Defenders, BattleLog.GetTurn(ExtractType.Total), _ => sendTurn?.Invoke());
    }

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.Guild;
        var enemies = GetEnemies(report);
        if (isClear is { } hasWon) request.ClientGuildWarResultAsync(hasWon, own, enemies);
        else SendTurn = () => request.ClientGuildWarUpdateAsync(own, enemies);
    }

    protected override void SendResult(bool isClear)
    {
        if (!CanReport(static () => Data.Guild.WarCurrentDeck?.HeroMetaIds)) return;
        ReportStatistics(isClear);

        // What raised their health for this battle ends with it.
        foreach (var defender in TeamManager.GetUnits(TeamType.Field)) defender.RemoveFunction<FunctionHp>();
        Game.NetworkHandler.Guild.ResultWarBattleAsync(_defender.Rank, _defender.UserId, Defenders, BattleLog.GetTurn(ExtractType.Total), isClear, answer =>
        {
            Data.Guild.SetWarBattleResult(answer);
            ShowResult(new BattleResult.GuildWar(answer));
        });
    }
}
