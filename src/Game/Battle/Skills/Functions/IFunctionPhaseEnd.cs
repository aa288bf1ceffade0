using System.Collections;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Acts at the end of its team's phase.</summary>
public interface IFunctionPhaseEnd : IHaveFunction
{
    IEnumerator PhaseEnd(UnitBase hasUnit);
}
