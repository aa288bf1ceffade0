using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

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
