using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Stays with its unit and counts as long as it is there.</summary>
public interface IHaveFunction : IFunctionBase
{
    /// <summary>Works its amounts out from the target's values, also anew when those have changed.</summary>
    void Compute(UnitBase? caster, UnitBase target, IReadOnlyList<float> values) { }
}
