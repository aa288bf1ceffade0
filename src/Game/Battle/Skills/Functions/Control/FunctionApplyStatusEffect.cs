using Game.Battle.Units;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Puts a status effect on a unit.</summary>
public sealed class FunctionApplyStatusEffect(int applyId, IReadOnlyList<float> applyValues, int turn, SkillFunctionCustomData skillData) : IFunctionBase
{
    public int ApplyId { get; } = applyId;

    public int Turn { get; } = turn;

    /// <summary>An effect that answers a death is shown even on a unit without health.</summary>
    public FunctionConditionType ConditionType => skillData.Data.FunctionConditionType;

    public void ApplyStatusEffect(UnitBase target, UnitBase? caster) => target.ApplyStatusEffect(ApplyId, applyValues, Turn, caster, skillData.Links);
}
