using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Takes back what it has changed, when the status effect ends or the unit loses it.</summary>
public interface IRevertFunction : IFunctionBase
{
    void Revert(UnitBase unit);
}
