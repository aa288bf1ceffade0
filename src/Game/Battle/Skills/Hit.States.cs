using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using Game.Services;
using QvCore.Puzzle.Common;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <content>What a unit cannot do, what cannot be done to it, what stands before it, and what it looks like.</content>
public static partial class Hit
{
    private static IFunctionBase? CreateState(in SkillOrder order)
    {
        var (values, target, source) = (order.Values, order.Target, order.Source);
        return order.Type switch
        {
            FunctionType.OffSkillUseManaCharge => new FunctionLimitUseSkillManaCharge(),
            FunctionType.OffSkillUse => new FunctionLimitUseSkill(),
            FunctionType.OffManaCharge => new FunctionLimitManaCharge(),
            FunctionType.OffAttackTurnCount => new FunctionLimitTurnAttack(),
            FunctionType.ParalyzedByWeakHit => new FunctionParalyze(),
            FunctionType.Taunt => new FunctionTaunt(),
            FunctionType.ReflectDebuff => new FunctionReflectDebuff(),
            FunctionType.DamageLink => new FunctionDamageLink(order.OpFx1),

            FunctionType.AntiDebuff => new FunctionAntiStatusEffect(StatusEffectCategory.Debuff, order.Fx),
            FunctionType.AntiDebuffStat => new FunctionAntiStatusEffect(StatusEffectCategory.DebuffStat, order.Fx),
            FunctionType.AntiDebuffCC => new FunctionAntiStatusEffect(StatusEffectCategory.DebuffCC, order.Fx),
            FunctionType.AntiDebuffDot => new FunctionAntiStatusEffect(StatusEffectCategory.DebuffDot, order.Fx),
            FunctionType.AntiBuff => new FunctionAntiStatusEffect(StatusEffectCategory.Buff, order.Fx),
            FunctionType.AntiBuffHeal => new FunctionAntiStatusEffect(StatusEffectCategory.BuffHeal, order.Fx),
            FunctionType.AntiStatusEffectId => new FunctionAntiStatusEffectId((int)values[0], order.Fx),

            FunctionType.CounterAttack => new FunctionCounterDamage(values[0], order.OpFx1, BlockType.None),
            FunctionType.CounterAttackBlockColorRed => new FunctionCounterDamage(values[0], order.OpFx1, BlockType.Red),
            FunctionType.CounterAttackBlockColorBlue => new FunctionCounterDamage(values[0], order.OpFx1, BlockType.Blue),
            FunctionType.CounterAttackBlockColorGreen => new FunctionCounterDamage(values[0], order.OpFx1, BlockType.Green),
            FunctionType.CounterAttackBlockColorYellow => new FunctionCounterDamage(values[0], order.OpFx1, BlockType.Yellow),
            FunctionType.CounterAttackBlockColorPurple => new FunctionCounterDamage(values[0], order.OpFx1, BlockType.Purple),

            FunctionType.ImmuneDamage => new FunctionLimitDamage(sign: false, long.MinValue, 0),
            FunctionType.LowerDamageForce => new FunctionLimitDamage(sign: false, Util.AbsCeilToLong(values[0]), Util.AbsCeilToLong(values[1])),
            FunctionType.HigherDamageForce => new FunctionLimitDamage(sign: true, Util.AbsCeilToLong(values[0]), Util.AbsCeilToLong(values[1])),
            FunctionType.LowerDamageForcePctMaxHp => new FunctionLimitDamage(sign: false, Share(values[0], target), Share(values[1], target)),
            FunctionType.HigherDamageForcePctMaxHp => new FunctionLimitDamage(sign: true, Share(values[0], target), Share(values[1], target)),

            FunctionType.Barrier => new FunctionBarrier(Util.AbsCeilToLong(values[0]), order.OpFx1, order.OpFx2),
            FunctionType.BarrierPctMaxHp => new FunctionBarrier(Share(values[0], target), order.OpFx1, order.OpFx2),
            FunctionType.CurseDoll => new FunctionCurseDoll(Util.AbsCeilToLong(values[0]), order.OpFx1, order.OpFx2, order.Links),
            FunctionType.CurseDollPctMaxHp => new FunctionCurseDoll(Share(values[0], source), order.OpFx1, order.OpFx2, order.Links),
            FunctionType.DreamDoll => new FunctionDreamDoll(Util.AbsCeilToLong(values[0]), order.OpFx1, order.OpFx2),
            FunctionType.DreamDollPctMaxHp => new FunctionDreamDoll(Share(values[0], source), order.OpFx1, order.OpFx2),
            FunctionType.PolymorphMonkey =>
                new FunctionPolymorphMonkey(Util.AbsCeilToLong(values[0] * target[StatCategory.Base, StatType.Def]), values[1], order.OpFx2),
            FunctionType.SoulConnect => new FunctionSoulConnect(values[0], order.OpFx1),

            FunctionType.ChangeUnitColorTargetWeak => new FunctionChangeColor(IngameUtil.Comparity(target.ColorType, ElementalComparity.Penalty)),
            FunctionType.ChangeUnitColorTargetStrong => new FunctionChangeColor(IngameUtil.Comparity(target.ColorType, ElementalComparity.Advantage)),
            FunctionType.ChangeUnitColorCasterWeak => new FunctionChangeColor(IngameUtil.Comparity(source.ColorType, ElementalComparity.Penalty)),
            FunctionType.ChangeUnitColorCasterStrong => new FunctionChangeColor(IngameUtil.Comparity(source.ColorType, ElementalComparity.Advantage)),
            _ => null,
        };
    }

    private static long Share(float pct, UnitBase unit) => Util.AbsCeilToLong(pct * unit.MaxHp);
}
