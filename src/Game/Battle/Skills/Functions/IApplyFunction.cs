using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Changes the unit that it hits, once.</summary>
public interface IApplyFunction : IFunctionBase
{
    void Apply(UnitBase unit);
}
