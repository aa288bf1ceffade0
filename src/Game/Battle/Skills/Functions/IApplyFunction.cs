using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Changes the unit that it hits, once.</summary>
public interface IApplyFunction : IFunctionBase
{
    void Apply(UnitBase unit);
}
