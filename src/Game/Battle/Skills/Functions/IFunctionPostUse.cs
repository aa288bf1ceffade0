using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Acts when its unit has used a skill.</summary>
public interface IFunctionPostUse : IHaveFunction
{
    void Post(UnitBase hasUnit, ActiveSkillType skillType);
}
