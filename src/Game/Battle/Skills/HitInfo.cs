using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <summary>
/// What happens to one unit at one moment, and what that leads to. It is made, applied once, and only then shown: whoever shows it changes nothing.
/// </summary>
public abstract class HitInfo(FunctionType functionType, UnitBase target)
{
    /// <summary>Goes out as soon as something burns or poisons its holder, and does not come back before that ends.</summary>
    private const int CalmEffectId = 5005;

    /// <summary>None for blocks.</summary>
    public FunctionType FunctionType { get; } = functionType;

    public UnitBase Target { get; } = target;

    /// <summary>What the target gets, in this order.</summary>
    public List<IFunctionBase> FunctionOutputs { get; } = [];

    /// <summary>Shares of the damage for others, and health for the attacker.</summary>
    public List<SubHit> AddedHits { get; } = [];

    /// <summary>What comes back to the attacker: counter-attacks and reflected debuffs.</summary>
    public List<SubHit> CasterHits { get; } = [];

    /// <summary>Answers to the target's death. They have been applied and counted already.</summary>
    public List<AnotherHit> AnotherHits { get; } = [];

    /// <summary>Whether there was damage, and none of it has hit.</summary>
    public bool IsAllDodge => FunctionOutputs.Exists(static output => output is FunctionDamage)
        && FunctionOutputs.TrueForAll(static output => output is not FunctionDamage { IsDodge: false });

    private IBattle Battle => Target.Battle;

    /// <summary>The same hit on another unit, with another damage.</summary>
    public abstract HitInfo Share(UnitBase target, FunctionDamage damage);

    public virtual void ApplyFunction()
    {
        // What is added meanwhile has been applied by whoever has added it.
        int count = FunctionOutputs.Count;
        for (int i = 0; i < count; i++) (FunctionOutputs[i] as IApplyFunction)?.Apply(Target);
        foreach (var added in AddedHits) added.Hit.ApplyFunction();
        for (int i = 0; i < count; i++)
        {
            if (FunctionOutputs[i] is not FunctionDamage damage) continue;
            if (Target is { IsHpZero: true, IsDead: false }) Die();
            else Answer(damage);
        }

        foreach (var back in CasterHits) back.Hit.ApplyFunction();
    }

    /// <summary>Shows at the target what the hit has done.</summary>
    public virtual IEnumerator UIHit()
    {
        if (IsAllDodge) yield break;
        var group = new EnumeratorThread(Target.Battle.Runner);
        foreach (var output in FunctionOutputs)
        {
            Target.SetBehaviour(output);
            group.Run(Target.SetFunctionOutput(output));
        }

        yield return group.Wait();
    }

    /// <summary>Puts the status effects of a skill on the target.</summary>
    /// <param name="caster">Whose strength they have.</param>
    /// <param name="function">The part of the skill that brings them.</param>
    /// <param name="isFromStage">The caster only lends the stage his strength, and does not get back what somebody reflects.</param>
    public void AddStatusEffect(UnitBase? caster, SkillFunctionCustomData function, bool isFromStage = false)
    {
        foreach (var set in function.StatusEffectSets) AddStatusEffect(caster, set, function, isFromStage);
    }

    private void AddStatusEffect(UnitBase? caster, StatusEffectSet set, SkillFunctionCustomData function, bool isFromStage)
    {
        var row = Battle.Tables.StatusEffectCustomRepository.Get(set.Id).Data;
        var effect = new FunctionApplyStatusEffect(set.Id, set.Values, set.Turn, function);

        // Who falls to somebody's last blow does not burn on. A buff, though, may be what brings him back.
        if (Util.MainType(row.Category) == StatusEffectCategory.Debuff && (Target.IsHpZero || ReflecteDebuff(effect, isFromStage ? null : caster))) return;
        if (AddFailedStatusEffect(set.Id, row.Category)) return;
        if (row.ApplyType == StatusEffectApplyType.Countdown && Target.IngStatusEffects.ContainsKey(set.Id)) return;
        FunctionOutputs.Add(effect);
        if (row.Category == StatusEffectCategory.DebuffDot && !Target.HasStatusEffect(StatusEffectCategory.DebuffDot)) EndCalm();
        effect.ApplyStatusEffect(Target, caster);
    }

    /// <returns>Whether the target is spared.</returns>
    private bool ReflecteDebuff(FunctionApplyStatusEffect effect, UnitBase? caster)
    {
        if (!Target.HasFunction<FunctionReflectDebuff>()) return false;
        if (caster == null || caster.IsHpZero) return true;
        foreach (var anti in caster.Functions<FunctionAntiStatusEffect>())
        {
            if (anti.Category == StatusEffectCategory.Debuff) return true;
        }

        var hit = new SkillHitInfo(FunctionType.None, caster, Target);
        hit.FunctionOutputs.Add(effect);
        effect.ApplyStatusEffect(caster, Target);
        CasterHits.Add(new SubHit(null, hit));
        return true;
    }

    /// <returns>Whether the target is immune.</returns>
    private bool AddFailedStatusEffect(int id, StatusEffectCategory category)
    {
        if (id == CalmEffectId && Target.HasStatusEffect(StatusEffectCategory.DebuffDot)) return true;
        if (category is StatusEffectCategory.BuffAbsolute or StatusEffectCategory.DebuffAbsolute) return false;
        foreach (var anti in Target.Functions<FunctionAntiStatusEffectId>())
        {
            if (anti.AntiStatusEffectId == id) return Fail(anti.AntiFx);
        }

        foreach (var anti in Target.Functions<FunctionAntiStatusEffect>())
        {
            if (anti.IsAnti(category)) return Fail(anti.AntiFx);
        }

        return false;

        bool Fail(string? fx)
        {
            FunctionOutputs.Add(new FunctionFailStatusEffect(id, fx));
            return true;
        }
    }

    private void EndCalm()
    {
        if (!Target.HasFunction<FunctionWardenPassive>(out var wardens)) return;
        foreach (var warden in wardens)
        {
            if (Target.IngStatusEffects.TryGetValue(warden.ApplyId, out var calm)) Remove([calm]);
        }
    }

    private void Die()
    {
        // Who falls does not strike back.
        CasterHits.Clear();
        var gone = Target.Die();
        if (gone.Count > 0) FunctionOutputs.Add(new FunctionRemoveSEs(gone));
        foreach (var (unit, observers) in Battle.TeamManager.GetUnitsWithFunction<IFunctionDeadObserver>(dead: true))
        {
            foreach (var observer in observers)
            {
                foreach (var (fx, hits) in observer.Broadcast(unit, Target)) AddAnotherHit(fx, unit, hits);
            }
        }

        if (Target.GetLastFunction() is not { } last) return;
        AddAnotherHit(last.GetFxPath(0), Target, IngameUtil.ApplyFunction(Battle.GetTargetInfo(Target.UId, 0), HitRecord.UnitSkill, last));
    }

    private void Answer(FunctionDamage damage)
    {
        if (damage.Cause is FunctionDamage.eCause.Skill or FunctionDamage.eCause.Counter && Target.HasFunction<IFunctionSkillHit>(out var functions))
        {
            foreach (var function in functions) function.Hit(Target);
        }

        var usedUp = Target.GetDisposeStatusEffect();
        if (usedUp.Count > 0) Remove(usedUp);
    }

    private void Remove(IReadOnlyList<StatusEffect> effects)
    {
        var output = new FunctionRemoveSEs(effects);
        output.Apply(Target);
        FunctionOutputs.Add(output);
    }

    private void AddAnotherHit(string? fx, UnitBase caster, List<HitInfo> hits)
    {
        if (hits.Count > 0) AnotherHits.Add(new AnotherHit(fx, caster, hits));
    }
}
