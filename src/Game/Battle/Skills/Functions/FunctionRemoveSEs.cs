/*
 * Takes the status effects chosen at construction from the unit on Apply, and exposes the same
 * list to readers.
 */
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Takes status effects away.</summary>
public sealed class FunctionRemoveSEs(IReadOnlyList<StatusEffect> removed) : IFunctionRemoveSEs, IApplyFunction
{
    public IReadOnlyList<StatusEffect> RemovedStatusEffects { get; } = removed;

    public void Apply(UnitBase unit) => unit.RemoveStatusEffects(RemovedStatusEffects);
}
