using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Acts when a skill or a counter-attack has hit its unit.</summary>
public interface IFunctionSkillHit : IHaveFunction
{
    void Hit(UnitBase hasUnit);

    /// <summary>Runs when the hit is shown.</summary>
    void HitFx(UnitBase hasUnit);
}
