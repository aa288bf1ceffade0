using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>The defence that a unit has from a guardian of its team.</summary>
public sealed class FunctionGuardianDef(long def) : IHaveFunction, IRevertFunction
{
    public void Revert(UnitBase unit) => unit.AddStat(StatCategory.Current, StatType.Def, -def);
}
