using Game.Battle.Units;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <summary>What a function of a skill or a status effect is to do, with the paths of its effects.</summary>
internal readonly record struct SkillOrder(
    FunctionType Type, IReadOnlyList<float> Values, UnitBase Target, UnitBase? Caster, bool IsCri, string? Fx, string? OpFx1, string? OpFx2, SkillFunctionCustomData[] Links)
{
    /// <summary>Whose values count when the caster's do. Without a caster they are the target's.</summary>
    public UnitBase Source => Caster ?? Target;
}
