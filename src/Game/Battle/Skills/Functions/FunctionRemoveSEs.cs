using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Takes status effects away.</summary>
public sealed class FunctionRemoveSEs(IReadOnlyList<StatusEffect> removed) : IFunctionRemoveSEs, IApplyFunction
{
    public IReadOnlyList<StatusEffect> RemovedStatusEffects { get; } = removed;

    public void Apply(UnitBase unit) => unit.RemoveStatusEffects(RemovedStatusEffects);
}
