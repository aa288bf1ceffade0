using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Game.Battle.Flow;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions.Control;
using Game.Services;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Battle.Units;

/// <summary>An enemy, seen above the board. It attacks every few turns, and uses its skill when its mana is full.</summary>
public abstract class FieldUnit(IBattle battle, int index, long uId, AwayData data, bool awaken, Stat stat, Rect volume)
    : UnitBase(battle, TeamType.Field, index, uId, data.TableId, data.Level, awaken, stat)
{
    private int _baseTurn;
    private bool _wasHeld;
    private ActiveSkillContainer? _normalSkill;

    /// <summary>The room that it takes on the field.</summary>
    public Rect Volume { get; } = volume;

    /// <summary>The turns until it attacks. At 1 it attacks in the next phase of its team.</summary>
    public int CurrentTurn { get; private set; } = data.Turn;

    /// <summary>Whether it will strike in its coming phase.</summary>
    public bool AssailableThisTurn => CanUse(ActiveSkillType.Mana, out _, out _) || (CurrentTurn < 2 && CanUse(ActiveSkillType.Normal, out _, out _));

    public override bool HasSkill(ActiveSkillType skillType, [NotNullWhen(true)] out ActiveSkillContainer? container)
    {
        if (skillType != ActiveSkillType.Normal) return base.HasSkill(skillType, out container);
        container = _normalSkill;
        return container != null;
    }

    /// <summary>Its counter does not tell yet: what an enemy's own skill adds is gone again when the turn ends.</summary>
    public void DelayTurn(int addedTurn) => CurrentTurn += addedTurn;

    public void ShowTurn() => UI.SetLeftTurn(CurrentTurn);

    /// <summary>
    /// A stun of one turn ends with the phase in which it kept the unit from its attack, and only after that the turns until the attack count on. It holds
    /// them all the same: the attack comes a turn later, and is not lost.
    /// </summary>
    public void RememberHold() => _wasHeld = HasFunction<IFunctionHoldTurn>();

    public override IEnumerator EndTurn()
    {
        if (!HasFunction<FunctionParalyze>())
        {
            AddMp(Battle.Tables.ConstantRepository.GetInt(ConstantKeys.ConstFactorFieldTurnManaCharge), out _);
            UI.SetMp(MpPct);
        }

        if (!_wasHeld && !HasFunction<IFunctionHoldTurn>()) CurrentTurn = CurrentTurn > 1 ? CurrentTurn - 1 : _baseTurn;
        ShowTurn();
        yield break;
    }

    /// <summary>The unit becomes stronger: the same monster a level higher, or the next monster. Its mana stays.</summary>
    public IEnumerator PhaseUp(int mobId)
    {
        ResetStacks();
        long mp = CurrentMp;
        if (MetaId == mobId)
        {
            Level++;
            UpdateHaveStat(mp);
            yield return UI.PlayLevelUpFx();
            yield break;
        }

        MetaId = mobId;
        Level = 1;
        UpdateHaveStat(mp);
        List<FunctionHits> results = [];
        FunctionTiming[] timings = [FunctionTiming.WaveStart, FunctionTiming.PhaseStart, FunctionTiming.TurnStart];
        foreach (var timing in timings) results.AddRange(InvokePassiveTiming(timing, 1));
        foreach (var timing in timings) Battle.InvokeStageEffect(timing, results);

        var group = new EnumeratorThread(Battle.Runner);
        foreach (var (function, hits) in results) group.Run(UI.InvokeFunction(function, hits));
        group.Run(UI.PlayGradeUpFx());
        yield return group.Wait();
    }

    /// <summary>Leaves with its view, at the end of its wave.</summary>
    public void Clear()
    {
        UI.Clear();
        UI.GameObject.Destroy();
    }

    protected void InitMonster()
    {
        var monster = Battle.Tables.MonsterCustomRepository.Get(MetaId);
        (ClassType, ColorType, BirthGrade) = (monster.Data.ClassType, monster.Data.ColorType, monster.Data.BirthGrade);
        SetAttack(monster.Data.StatId, monster.NormalSkill);
        if (monster.ManaSkill is { } skill) ActiveSkill = new ActiveSkillContainer(1, skill);
        PassiveSkills.Clear();
        foreach (var (type, passive) in monster.GetPassiveSkills) PassiveSkills.Add(new PassiveSkillContainer(1, type, passive));
    }

    protected void InitHero(int[] skillLevels)
    {
        var hero = Battle.Tables.UnitCustomRepository.Get(MetaId);
        (ClassType, ColorType, BirthGrade) = (hero.Data.ClassType, hero.Data.ColorType, hero.Data.BirthGrade);
        SetAttack(hero.Data.StatId, hero.FieldNormalAttack);
        if (skillLevels.Length > 0 && hero.GetMobManaSkillByLevel(skillLevels[0]) is { } skill) ActiveSkill = new ActiveSkillContainer(skillLevels[0], skill);
        PassiveSkills.Clear();
        AddPassive(hero, PassiveSkillType.Passive1, skillLevels, neededLevel: 0);
        AddPassive(hero, PassiveSkillType.Passive2, skillLevels, hero.Data.GetPassive2Lv);
    }

    private void SetAttack(int statId, ActiveSkillCustomData? attack)
    {
        StatId = statId;
        _baseTurn = Battle.Tables.UnitStatRepository.GetOrThrow(statId).AttackTurn;
        _normalSkill = attack != null ? new ActiveSkillContainer(1, attack) : null;
    }

    private void UpdateHaveStat(long mp)
    {
        UI.InitHp(CurrentHp, MaxHp);
        KeepMp(mp);
        UI.InitMp(MpPct);
        UpdateStatusEffectFunctions();
    }
}
