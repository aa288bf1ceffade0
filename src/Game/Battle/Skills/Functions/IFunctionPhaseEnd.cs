using System.Collections;
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Acts at the end of its team's phase.</summary>
public interface IFunctionPhaseEnd : IHaveFunction
{
    IEnumerator PhaseEnd(UnitBase hasUnit);
}
