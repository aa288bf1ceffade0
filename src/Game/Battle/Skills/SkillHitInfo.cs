using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <summary>A hit by a skill, a boost or a status effect.</summary>
public sealed class SkillHitInfo(FunctionType functionType, UnitBase target, UnitBase? caster) : HitInfo(functionType, target)
{
    public UnitBase? Caster { get; } = caster;

    public override HitInfo Share(UnitBase target, FunctionDamage damage)
    {
        var hit = new SkillHitInfo(FunctionType, target, Caster);
        hit.FunctionOutputs.Add(damage);
        return hit;
    }
}
