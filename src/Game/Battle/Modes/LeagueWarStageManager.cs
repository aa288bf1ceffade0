using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Services;
using QvApiModels.Hero;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using GameMode = QvMetaTable.Defines.GameMode;

namespace Game.Battle.Modes;

/// <summary>A battle of the league, against somebody whom the server has matched.</summary>
public sealed class LeagueWarStageManager : RivalStageManager
{
    private LeagueType _league;

    public override GameMode Mode => GameMode.LeagueWar;

    protected override StatRateType RateType => Util.LeagueWarRateType(_league);

    /// <param name="league">The player's league, whose field it is.</param>
    public void Initialize(
        LeagueWarData league, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, IEnumerable<HeroInventoryUnitWithCostume>? rivals,
        IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        _league = league.LeagueType;
        Begin(heroes, rivals, fateBuffs, league.IngameBg, league.Bgm);
    }

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.League;
        if (isClear is { } hasWon) request.ClientLeagueResultAsync(hasWon, own, GetEnemies(report));
        else request.ClientLeagueUpdateAsync(own, GetEnemies(report));
    }

    protected override void SendResult(bool isClear)
    {
        if (Setting.IsOffline) Leave();
        else if (!Owns(Data.League.CurrentDeck?.HeroMetaIds) || Data.League.CurrentOpponent is not { } rival) LeaveAsInvalid();
        else
        {
            ReportStatistics(isClear);
            Game.NetworkHandler.League.LeagueResultAsync(
                rival.Id, isClear, new InGameVerificationLog { Steps = Steps }, answer => ShowResult(new BattleResult.League(isClear, answer)));
        }
    }
}
