using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Battle.Units;
using Game.Requests;
using QvApiModels.Hero;
using QvApiModels.League.TopHonor;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Defines;

namespace Game.Battle.Modes;

/// <summary>A match of the tournament, against one of the teams that a rival has set up. The server hears after each turn how the defenders stand.</summary>
public sealed class TopHonorTournamentStageManager : RivalStageManager
{
    private TournamentPrepareRequest _match = new();

    public override GameMode Mode => GameMode.TopHonorTournament;

    public override bool KeepsDamage => true;

    protected override StatRateType RateType => StatRateType.TopHonorTournament;

    private List<TournamentHero> Defenders =>
        [.. TeamManager.GetUnits(TeamType.Field).Select(static unit => new TournamentHero { MetaId = unit.MetaId, CurrentHp = unit.CurrentHp, MaxHp = unit.MaxHp })];

    /// <param name="match">Names the level, the rival and the team that defends.</param>
    public void Initialize(
        TournamentPrepareRequest match, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, IEnumerable<HeroInventoryUnitWithCostume>? rivals,
        IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        _match = match;
        var row = Tables.TopHonorRepository.Get(TopHonorType.TopHonorTournament);
        Begin(heroes, rivals, fateBuffs, row?.IngameBg, row?.Bgm);
    }

    protected override IEnumerator EndTurn()
    {
        yield return base.EndTurn();
        if (Setting.IsOffline || !IsUndecided) yield break;
        Game.NetworkHandler.TopHonorTournament.TournamentUpdateAsync(_match.TournamentLevel, _match.DefenceUserId, _match.DefenceSlot, Defenders);
    }

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.TopHonorTournament;
        if (isClear is { } hasWon) request.ClientTopHonorTournamentResultAsync(hasWon, own, GetEnemies(report));
        else request.ClientTopHonorTournamentUpdateAsync(own, GetEnemies(report));
    }

    protected override void SendResult(bool isClear)
    {
        if (Setting.IsOffline)
        {
            Leave();
            return;
        }

        ReportStatistics(isClear);
        Game.NetworkHandler.TopHonorTournament.TournamentResultAsync(
            isClear, NetworkHandler.TransactionId, _match.TournamentLevel, _match.DefenceUserId, _match.DefenceSlot, Defenders,
            answer => ShowResult(new BattleResult.TopHonor(TopHonorType.TopHonorTournament, answer.Win, answer.Point)));
    }
}
