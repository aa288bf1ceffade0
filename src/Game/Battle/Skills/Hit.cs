using Game.Battle.Flow;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace Game.Battle.Skills;

/// <summary>Makes hits: how much damage, for whom, and whether it is dodged. Nothing is applied here.</summary>
public static partial class Hit
{
    private const float Thousandth = 0.001f;

    /// <param name="casterAccuracyRate">In thousandths, as all rates.</param>
    public static bool CheckDodge(UnitBase target, long casterAccuracyRate)
    {
        if (target.Battle.Dice.NextSingle() <= (casterAccuracyRate - target[StatCategory.Current, StatType.Dodge]) * Thousandth) return false;
        target.Battle.AddLog(LogValue.DodgeCount, target.UId, 1);
        return true;
    }

    public static bool CheckCritical(UnitBase? caster) =>
        caster != null && caster.Battle.Dice.NextSingle() < caster[StatCategory.Current, StatType.CriChance] * Thousandth;

    /// <summary>Health with everything that raises or lowers it.</summary>
    public static long GetHealAmount(UnitBase? caster, UnitBase target, float value)
    {
        float takeRate = 0;
        foreach (var function in target.Functions<IFunctionTakeHealRatePct>()) takeRate += function.TakeHealRate;
        float heal = takeRate * value;
        if (caster != null)
        {
            float rate = 0;
            foreach (var function in caster.Functions<FunctionHealRatePct>()) rate += function.HealRate;
            heal += rate * value;
        }

        return Math.Max(0, Util.AbsCeilToLong(heal + value));
    }

    /// <summary>What an attack is worth against a defence, before everything else.</summary>
    /// <param name="gap">By how much the defence is greater.</param>
    private static float GetForce(ConstantRepository constants, float attack, long defence, float gap)
    {
        float minimum = constants.GetFloat(ConstantKeys.ConstFactorMinDmg) * attack;
        float proportion = attack / Math.Max(defence, 1) * constants.GetFloat(ConstantKeys.ConstFactorPropotionDmg);
        float force = MathF.Pow(proportion, constants.GetFloat(ConstantKeys.ConstFactorExponentDmg)) * constants.GetFloat(ConstantKeys.ConstFactorBaseDmg);
        force += minimum;
        return force - MathF.Min(constants.GetFloat(ConstantKeys.ConstFactorDEFDmg) * MathF.Max(gap, 0), minimum);
    }
}
