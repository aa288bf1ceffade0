using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <summary>A hit by blocks.</summary>
public class BlockHitInfo(BlockAttack attack, UnitBase target) : HitInfo(FunctionType.None, target)
{
    public BlockAttack Attack { get; } = attack;

    public ElementalComparity ElementalComparity { get; set; }

    /// <summary>The path of the effect that a table names for it, such as that of a heal. Blows have sparks by their colour instead.</summary>
    public string? Fx { get; init; }

    /// <summary>Whether a hero stands behind the blocks.</summary>
    public bool BeingHero => Attack.Attackers.Count > 0;

    public override HitInfo Share(UnitBase target, FunctionDamage damage)
    {
        var hit = new BlockHitInfo(Attack, target) { ElementalComparity = ElementalComparity };
        hit.FunctionOutputs.Add(damage);
        return hit;
    }
}
