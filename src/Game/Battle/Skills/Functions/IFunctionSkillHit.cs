using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Acts when a skill or a counter-attack has hit its unit.</summary>
public interface IFunctionSkillHit : IHaveFunction
{
    void Hit(UnitBase hasUnit);

    /// <summary>Runs when the hit is shown.</summary>
    void HitFx(UnitBase hasUnit);
}
