/*
 * Raises attack by the share in values[0] through FunctionStat, and offers values[1] as the rate
 * for damage taken, which is 0 until Compute has run.
 */
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>More attack, and other damage from skills.</summary>
public sealed class FunctionDemonBuff() : FunctionStat((StatType.Atk, 0)), IFunctionTakeDamageRatePct
{
    public float TakeDamageRate { get; private set; }

    public override void Compute(UnitBase? caster, UnitBase target, IReadOnlyList<float> values)
    {
        base.Compute(caster, target, values);
        TakeDamageRate = values[1];
    }
}
