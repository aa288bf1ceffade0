/*
 * Heals first and then takes the listed status effects away, even from a fallen unit, for which
 * the base class sets the heal to 0.
 */
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Health, and status effects taken away.</summary>
public sealed class FunctionHealRemoveSEs(IReadOnlyList<StatusEffect> removed) : FunctionHeal, IFunctionRemoveSEs
{
    public IReadOnlyList<StatusEffect> RemovedStatusEffects { get; } = removed;

    public override void Apply(UnitBase unit)
    {
        base.Apply(unit);
        unit.RemoveStatusEffects(RemovedStatusEffects);
    }
}
