using Game.Battle.Results;
using QvApiModels.Hero;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Modes;

/// <summary>A friendly battle against a fellow member. Nothing is won or lost, so no server hears of it.</summary>
public sealed class GuildDuelStageManager : RivalStageManager
{
    private StatRateType _rateType;

    public override GameMode Mode => GameMode.GuildDuel;

    protected override StatRateType RateType => _rateType;

    /// <summary>The banner shows the field by its picture.</summary>
    protected override string WaveStr => "Guild_Duel_Title";

    /// <param name="field">Where the guild's war is fought at this hour: duels are fought there too.</param>
    /// <param name="rateType">The rules that the player has chosen.</param>
    public void Initialize(
        GuildWarData? field, StatRateType rateType, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, IEnumerable<HeroInventoryUnitWithCostume>? rivals,
        IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        _rateType = rateType;
        Begin(heroes, rivals, fateBuffs, field?.IngameBg, field?.Bgm);
    }

    protected override void OnBattleStarted() => BeginDuelTime();

    protected override void SendResult(bool isClear) => ShowResult(new BattleResult.GuildDuel(isClear));
}
