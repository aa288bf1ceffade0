using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Takes back what it has changed, when the status effect ends or the unit loses it.</summary>
public interface IRevertFunction : IFunctionBase
{
    void Revert(UnitBase unit);
}
