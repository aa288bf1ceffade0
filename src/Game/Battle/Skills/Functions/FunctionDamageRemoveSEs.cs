/*
 * Applies the damage first and then takes the listed status effects away; a dodged hit removes
 * none, though RemovedStatusEffects still names them.
 */
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Damage that takes status effects away.</summary>
public sealed class FunctionDamageRemoveSEs(IReadOnlyList<StatusEffect> removed) : FunctionDamage, IFunctionRemoveSEs
{
    public IReadOnlyList<StatusEffect> RemovedStatusEffects { get; } = removed;

    public override void Apply(UnitBase unit)
    {
        base.Apply(unit);
        if (!IsDodge) unit.RemoveStatusEffects(RemovedStatusEffects);
    }
}
