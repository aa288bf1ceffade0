using Game.Battle.Flow;
using Game.Battle.Results;
using QvApiModels.Hero;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Defines;
using GameMode = QvMetaTable.Defines.GameMode;

namespace Game.Battle.Modes;

/// <summary>A battle of the league of the highest, for points.</summary>
public sealed class TopHonorLeagueStageManager : RivalStageManager
{
    public override GameMode Mode => GameMode.TopHonorLeague;

    protected override StatRateType RateType => StatRateType.TopHonorLeague;

    public void Initialize(
        IReadOnlyList<HeroInventoryUnitWithCostume> heroes, IEnumerable<HeroInventoryUnitWithCostume>? rivals, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        var row = Tables.TopHonorRepository.Get(TopHonorType.TopHonorLeague);
        Begin(heroes, rivals, fateBuffs, row?.IngameBg, row?.Bgm);
    }

    protected override void SendStatistics(BattleReport report, LogUpdate own, bool? isClear)
    {
        var request = Game.NetworkHandler.TopHonor;
        if (isClear is { } hasWon) request.ClientTopHonorLeagueResultAsync(hasWon, own, GetEnemies(report));
        else request.ClientTopHonorLeagueUpdateAsync(own, GetEnemies(report));
    }

    protected override void SendResult(bool isClear)
    {
        if (!CanReport(static () => Data.TopHonor.LeagueCurrentDeck?.HeroMetaIds)) return;
        ReportStatistics(isClear);
        Game.NetworkHandler.TopHonor.TopHonorLeagueFinishAsync(
            Data.TopHonor.LeagueCurrentOpponentUserId, isClear, new InGameVerificationLog { Steps = Steps },
            answer => ShowResult(new BattleResult.TopHonor(TopHonorType.TopHonorLeague, answer.Win, answer.Point)));
    }
}
