using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Stays with its unit and counts as long as it is there.</summary>
public interface IHaveFunction : IFunctionBase
{
    /// <summary>Works its amounts out from the target's values, also anew when those have changed.</summary>
    void Compute(UnitBase? caster, UnitBase target, IReadOnlyList<float> values) { }
}
