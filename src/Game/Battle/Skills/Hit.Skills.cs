using Game.Battle.Flow;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <content>Skills and status effects.</content>
public static partial class Hit
{
    private const long AccuracyOfNobody = 1000;

    /// <summary>A function of a skill on one target, dodged or not.</summary>
    public static SkillHitInfo CreateSkillHit(SkillFunctionCustomData function, UnitBase target, UnitBase? caster)
    {
        var order = new SkillOrder(
            function.Data.FunctionType, function.Values, target, caster, CheckCritical(caster), function.GetFxPath(0), function.GetOpFxPath(0), function.GetOpFxPath(1),
            function.Links ?? []);
        var hit = Create(order, CreateOutput(order) ?? CreatePassive(order, function));
        long accuracy = caster?[StatCategory.Current, StatType.Accuracy] ?? AccuracyOfNobody;
        foreach (var damage in hit.FunctionOutputs.OfType<FunctionDamage>())
            damage.IsDodge = target.Battle.Cheat.HasFlag(BlowCheat.Miss) || (damage is not FunctionDamageAlwaysHit && CheckDodge(target, accuracy));
        return hit;
    }

    /// <summary>A function of a status effect, which nobody dodges.</summary>
    public static SkillHitInfo CreateSkillHit(
        StatusEffectFunctionCustomData function, IReadOnlyList<float> values, UnitBase target, UnitBase? caster, SkillFunctionCustomData[] linkFunctions)
    {
        var order = new SkillOrder(
            function.Data.FunctionType, values, target, caster, CheckCritical(caster), function.GetFxPath(0), function.GetOpFxPath(0), function.GetOpFxPath(1), linkFunctions);
        return Create(order, CreateOutput(order));
    }

    /// <summary>The damage of a skill, never above 0.</summary>
    /// <param name="value">The skill's share of the attack, a negative one.</param>
    public static long GetSkillDamage(UnitBase caster, UnitBase target, bool isCritical, float value)
    {
        float rate = 0;
        foreach (var function in caster.Functions<FunctionDamageRatePct>()) rate += function.DamageRate;
        float takeRate = 0;
        foreach (var function in target.Functions<IFunctionTakeDamageRatePct>()) takeRate += function.TakeDamageRate;

        long attack = caster[StatCategory.Current, StatType.Atk];
        long defence = target[StatCategory.Current, StatType.Def];
        float damage = GetForce(caster.Battle.Tables.ConstantRepository, attack, defence, defence - attack);
        damage *= value;
        damage *= isCritical ? caster[StatCategory.Current, StatType.CriDamage] * Thousandth : 1;
        damage = (1 + rate + takeRate) * damage;

        // Strong enemies weaken the heroes and hit harder themselves.
        float gap = caster.Battle.CorrectLevelGap();
        damage *= caster is CardUnit ? 1 - gap : 1 + gap;
        damage *= 1 + caster.Battle.AdjustTieBreaker();
        return Math.Min(0, Util.AbsCeilToLong(damage));
    }

    private static SkillHitInfo Create(in SkillOrder order, IFunctionBase? output)
    {
        var hit = new SkillHitInfo(order.Type, order.Target, order.Caster);
        if (output == null) return hit;
        (output as IHaveFunction)?.Compute(order.Caster, order.Target, order.Values);
        hit.FunctionOutputs.Add(output);
        return hit;
    }

    private static IFunctionBase? CreateOutput(in SkillOrder order) => CreateChange(order) ?? CreateModifier(order) ?? CreateState(order);

    /// <summary>The passive skills that count or watch. Only skills bring them, never status effects.</summary>
    private static IFunctionBase? CreatePassive(in SkillOrder order, SkillFunctionCustomData function)
    {
        var (values, target) = (order.Values, order.Target);
        IFunctionBase? passive = order.Type switch
        {
            FunctionType.GuardianPassive => new FunctionGuardianPassive(values[0], (int)values[1], (int)values[2], order.OpFx1, order.OpFx2),
            FunctionType.DarkGolemPassive => new FunctionDarkGolemPassive((int)values[0], (int)values[1], (int)values[2], order.OpFx1, order.OpFx2),
            FunctionType.HolyExplosion or FunctionType.BrawlerPassive => new FunctionBrawlerPassive((int)values[1], order.Links, order.OpFx1, order.OpFx2),
            FunctionType.AncientDemonPassive => new FunctionAncientDemonPassive((int)values[1], order.OpFx1, order.OpFx2),
            FunctionType.GrimReaperPassive => new FunctionGrimReaperPassive(order.Links),
            FunctionType.UndyingRage => new FunctionUndyingRage(values[0], (int)values[1], order.Links),
            FunctionType.WardenPassive when !target.HasFunction<FunctionWardenPassive>() => new FunctionWardenPassive(function.StatusEffectSets[0].Id),
            _ => null,
        };
        (passive as FunctionStack)?.InitStack(target);
        return passive;
    }
}
