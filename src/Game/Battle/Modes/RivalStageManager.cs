using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Modes;

/// <summary>
/// A battle against the heroes of another player, who fight by themselves. Both sides are about as strong, so after some turns all damage grows and
/// brings it to an end.
/// </summary>
public abstract class RivalStageManager : IngameStageManager
{
    private const int Formation = 7150100;
    private const int TeamSize = 5;

    /// <summary>What the field gives the rival's heroes.</summary>
    protected abstract StatRateType RateType { get; }

    /// <summary>The name of the field.</summary>
    protected override string WaveStr => Field.StrName ?? "";

    protected FieldUnitStatRateData Field => Tables.FieldUnitStatRateRepository.GetOrThrow(RateType);

    private int TieBreakerStart => Tables.ConstantRepository.GetInt(ConstantKeys.TieBreakerStartTurn);

    private int Turn => BattleLog.GetTurn(ExtractType.Total);

    public override float AdjustTieBreaker()
    {
        int late = Turn - TieBreakerStart;
        var constants = Tables.ConstantRepository;
        return late < 0 ? 0 : constants.GetFloat(ConstantKeys.TieBreakerStartDamageRate) + (late * constants.GetFloat(ConstantKeys.TieBreakerTurnAddDamageRate));
    }

    protected void Begin(
        IReadOnlyList<HeroInventoryUnitWithCostume> heroes, IEnumerable<HeroInventoryUnitWithCostume>? rivals, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs,
        string? background, string? bgm)
    {
        Initialize(heroes, mapAsset: null);
        Show.SetField(background, far: null);
        int[] turns = [1, 2, 3, 4, 5];
        Util.Shuffle(Dice, turns);
        AwayData[] team = [.. (rivals ?? []).Take(TeamSize).Select((hero, i) => GetAwayData(hero, turns[i], GetStat(hero, fateBuffs)))];
        SetWave(1, new WaveData(Formation, bgm, team, HasBossEffect: false));
    }

    protected virtual HeroAwayData GetAwayData(HeroInventoryUnitWithCostume hero, int turn, Stat stat) =>
        new(hero.UnitMetaId, hero.Level, turn, hero.SkillLevels ?? [], hero.CostumeMetaId, hero.PromoteCount, stat);

    /// <summary>The clock of guild battles, which nothing stops. One sees it only towards the end.</summary>
    protected void BeginDuelTime()
    {
        var constants = Tables.ConstantRepository;
        BeginTimeAttack(
            constants.GetInt(ConstantKeys.GuildWarTimeOutLimitTime), isRealTime: true, constants.GetInt(ConstantKeys.GuildWarTimeOutUiOnTime));
    }

    protected override IEnumerator StartTurn()
    {
        yield return base.StartTurn();
        if (!Ended && Turn >= TieBreakerStart) Show.ShowTieBreaker(Turn, AdjustTieBreaker());
    }

    /// <summary>Players would finish off the weakest hero, and on some fields so do these.</summary>
    protected override UnitBase PullOutTarget() =>
        Dice.NextSingle() < Field.FieldUnitHpLowestTargetingProb ? TeamManager.GetLowestHpUnit(TeamType.Card) : base.PullOutTarget();

    /// <summary>A value with everything that the rival has done for the hero.</summary>
    private Stat GetStat(HeroInventoryUnitWithCostume hero, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        var unit = Tables.UnitRepository.GetOrThrow(hero.UnitMetaId);
        var stats = Tables.UnitStatRepository.GetOrThrow(unit.StatId);
        int[] equipment = Logics.EquipmentIds(unit, hero.EquipLevels ?? [], Tables.EquipmentLvRepository);
        return new Stat(type =>
        {
            var (gear, gearShare) = Logics.SumEquipment(Util.ConvertHeroStatTypeToEquipmentStat(type), equipment, Tables.EquipmentReinforceRepository);
            var (fate, fateShare) = Util.FateStat(type, fateBuffs);
            long value = Logics.TotalStat(Tables.ConstantRepository, type, stats, hero.Level, hero.PromoteCount, gear, gearShare, fate, fateShare);
            return (long)MathF.Ceiling(Util.Stat(Field, type) * value);
        });
    }

    protected override IEnumerator CoStartBattle()
    {
        yield return StartMultiWave();

        // In a war all defenders may have fallen to others on the way here.
        if (TeamManager.HasDeadTeam)
        {
            yield return EndBattle();
            yield break;
        }

        yield return StartTurn();
        if (!Ended) OnBattleStarted();
    }
}
