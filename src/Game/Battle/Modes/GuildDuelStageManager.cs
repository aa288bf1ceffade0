using Game.Battle.Results;
using Game.Data;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Modes;

/// <summary>A friendly battle against a fellow member. Nothing is won or lost, so no server hears of it.</summary>
public sealed class GuildDuelStageManager : RivalStageManager
{
    private StatRateType _rateType;

    public override GameMode Mode => GameMode.GuildDuel;

    protected override StatRateType RateType => _rateType;

    /// <summary>The banner shows the field by its picture.</summary>
    protected override string WaveStr => "Guild_Duel_Title";

    protected override float WeakestTargetProb => 0;

    /// <param name="rateType">The field that the player has chosen.</param>
    public void Initialize(
        StatRateType rateType, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, IEnumerable<HeroInventoryUnitWithCostume>? rivals,
        IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        _rateType = rateType;
        var field = Tables.GuildWarRepository.GetOrThrow(GuildDataManager.DuelFieldId);
        Begin(heroes, rivals, fateBuffs, field.IngameBg, field.Bgm);
    }

    protected override void OnBattleStarted() => BeginDuelTime();

    protected override void SendResult(bool isClear) => ShowResult(new BattleResult.GuildDuel(isClear));
}
