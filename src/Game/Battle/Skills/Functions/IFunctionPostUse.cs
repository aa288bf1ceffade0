using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Acts when its unit has used a skill.</summary>
public interface IFunctionPostUse : IHaveFunction
{
    void Post(UnitBase hasUnit, ActiveSkillType skillType);
}
