using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <content>What changes a unit once: damage, health, mana, status effects taken away.</content>
public static partial class Hit
{
    private static IFunctionBase? CreateChange(in SkillOrder order)
    {
        var (values, target, source) = (order.Values, order.Target, order.Source);
        switch (order.Type)
        {
            case FunctionType.DamageNormalPct:
            case FunctionType.SplashDamageNormalPct:
            case FunctionType.PuzzleSplashDamageNormalPct:
            case FunctionType.PuzzleGatlingGun:
            case FunctionType.PuzzleDamageNormalPct:
            case FunctionType.PuzzleEnhancedGatlingGun:
                return Damage(order, values[0]);
            case FunctionType.PuzzleSoldierBlock:
            case FunctionType.PuzzlePurpleWitchBlock:
                return Damage(order, values[1]);
            case FunctionType.DamageTargetBuffNmbPct:
                return Damage(order, GetValueStatusEffectNmb(StatusEffectCategory.Buff, target, values));
            case FunctionType.DamageTargetDebuffNmbPct:
                return Damage(order, GetValueStatusEffectNmb(StatusEffectCategory.Debuff, target, values));
            case FunctionType.DamageCasterDebuffNmbPct:
                return Damage(order, MathF.Min(values[0] + (values[1] * source.GetStatusEffects(StatusEffectCategory.Debuff).Count), values[2]));
            case FunctionType.DamageTargetStatDefPct:
                return Damage(order, MathF.Min(values[0] + (target[StatCategory.Current, StatType.Def] / 10 * values[1]), values[2]));
            case FunctionType.DamageTargetHpRatePct:
                return Damage(order, values[0] + (values[1] * target.HpPct));
            case FunctionType.ShieldBroken:
                return new FunctionDamage { IsCri = order.IsCri, Damage = SkillDamage(order, values[0]), ForceSetHp = true };
            case FunctionType.AlwaysHitDamageNormalPct:
                return new FunctionDamageAlwaysHit { IsCri = order.IsCri, Damage = SkillDamage(order, values[0]) };
            case FunctionType.AlwaysHitDamageNormal:
                return new FunctionDamageAlwaysHit { Damage = Util.AbsCeilToLong(values[0]) };
            case FunctionType.VampDamageNormalPct:
                return new FunctionVampDamage { IsCri = order.IsCri, Damage = SkillDamage(order, values[0]), Pct = values[1], VampFx = order.OpFx1 };
            case FunctionType.DmgNmlPctRmvBuff:
                return new FunctionDamageRemoveSEs(target.GetStatusEffects(StatusEffectCategory.Buff)) { IsCri = order.IsCri, Damage = SkillDamage(order, values[0]) };
            case FunctionType.RmvStatusEffectDmgNmb:
                var removable = target.GetRemovableStatusEffects(StatusEffectCategory.Buff, StatusEffectCategory.Debuff);
                return new FunctionDamageRemoveSEs(removable) { Damage = Util.AbsCeilToLong(values[0] * removable.Count) };
            case FunctionType.DebuffDmgNmb:
                return Damage(values[0] * target.GetStatusEffects(StatusEffectCategory.Debuff).Count);
            case FunctionType.DamageNormal:
                return Damage(values[0]);
            case FunctionType.DamageNormalPctMaxHP:
                return Damage(values[0] * target.MaxHp);
            case FunctionType.DamageNormalPctAtk:
                return Damage(values[0] * target[StatCategory.Current, StatType.Atk]);
            case FunctionType.DamageNormalCasterPctAtk:
                // No defence softens it, but a showdown raises all damage.
                return Damage(values[0] * source[StatCategory.Current, StatType.Atk] * (1 + source.Battle.AdjustTieBreaker()));
            case FunctionType.QuickAwaken:
                return new FunctionDamageAtk();
            case FunctionType.ChangeTargetHp:
                return ChangeToHp(target, (long)MathF.Round(values[0]));
            case FunctionType.ChangeTargetHpPct:
                return ChangeToHp(target, Util.AbsCeilToLong(values[0] * target.MaxHp));

            case FunctionType.HealNormal:
                return Heal(order, values[0]);
            case FunctionType.HealNormalPct:
                // As much as a blow with this share would take.
                return Heal(order, -GetSkillDamage(source, target, isCritical: false, -MathF.Abs(values[0])));
            case FunctionType.HealNormalPctMaxHP:
                return Heal(order, values[0] * target.MaxHp);
            case FunctionType.HealCasterPctMaxHp:
                return Heal(order, values[0] * source.MaxHp);
            case FunctionType.HealNormalRmvDebuff:
                return new FunctionHealRemoveSEs(target.GetStatusEffects(StatusEffectCategory.Debuff)) { Heal = GetHealAmount(order.Caster, target, values[0]) };
            case FunctionType.InstantResurrection:
                return new FunctionRevive(values[0]);

            case FunctionType.HealManaPctMaxMana:
            case FunctionType.BoardShuffleManaHeal:
                return new FunctionManaCharge(values[0]);
            case FunctionType.SandGlass:
                return new FunctionSandGlass(values[0], (int)values[1]);
            case FunctionType.DamageManaPctMaxMana:
            case FunctionType.CursedTouch:
                return new FunctionManaDamage(Util.AbsCeilToLong(values[0] * target.MaxMp));

            case FunctionType.RemoveBuff:
                return new FunctionRemoveSEs(target.GetRemovableStatusEffects(StatusEffectCategory.Buff));
            case FunctionType.RemoveDebuff:
                return new FunctionRemoveSEs(target.GetRemovableStatusEffects(StatusEffectCategory.Debuff));
            case FunctionType.RemoveStatusEffectId:
                return target.IngStatusEffects.TryGetValue((int)MathF.Round(values[0]), out var named) ? new FunctionRemoveSEs([named]) : null;
            default:
                return GetRemoved(order.Type) is { } category ? new FunctionRemoveSEs(target.GetStatusEffects(category)) : null;
        }
    }

    private static StatusEffectCategory? GetRemoved(FunctionType type) => type switch
    {
        FunctionType.RemoveBuffStat => StatusEffectCategory.BuffStat,
        FunctionType.RemoveBuffDamage => StatusEffectCategory.BuffDamage,
        FunctionType.RemoveBuffHeal => StatusEffectCategory.BuffHeal,
        FunctionType.RemoveBuffTakeDamage => StatusEffectCategory.BuffTakeDamage,
        FunctionType.RemoveDebuffStat => StatusEffectCategory.DebuffStat,
        FunctionType.RemoveDebuffDot => StatusEffectCategory.DebuffDot,
        FunctionType.RemoveDebuffCC => StatusEffectCategory.DebuffCC,
        FunctionType.RemoveDebuffHealRate => StatusEffectCategory.DebuffHealRate,
        _ => null,
    };

    private static FunctionDamage Damage(in SkillOrder order, float value) => new() { IsCri = order.IsCri, Damage = SkillDamage(order, value) };

    private static FunctionDamage Damage(float amount) => new() { Damage = Util.AbsCeilToLong(amount) };

    private static long SkillDamage(in SkillOrder order, float value) => GetSkillDamage(order.Source, order.Target, order.IsCri, value);

    private static FunctionHeal Heal(in SkillOrder order, float value) => new() { Heal = GetHealAmount(order.Caster, order.Target, value) };

    /// <summary>The share of a skill that every status effect of the target raises. Shares of damage are negative, so that the third value is the most.</summary>
    private static float GetValueStatusEffectNmb(StatusEffectCategory category, UnitBase target, IReadOnlyList<float> values) =>
        MathF.Max(values[0] - (values[1] * target.GetStatusEffects(category).Count), values[2]);

    private static IFunctionBase? ChangeToHp(UnitBase target, long toHp)
    {
        long change = toHp - target.CurrentHp;
        return change > 0 ? new FunctionHeal { Heal = change }
            : change < 0 ? new FunctionDamage { Damage = change, ForceSetHp = true }
            : null;
    }
}
