/*
 * Turns hits taken into attack. Hit adds a stack and its attack at once, HitFx shows the new count
 * later, and a skill of type Mana clears both through Post. Compute has to run before the first
 * hit, because stacks are worth 0 attack until then.
 */
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>Counts the hits that its unit takes, and gives attack for each until the unit uses its skill.</summary>
public sealed class FunctionAncientDemonPassive(int maxStack, string? incFx, string? stackFx)
    : FunctionStack(maxStack, incFx, stackFx), IFunctionPostUse, IFunctionSkillHit
{
    private long _atkPerStack;

    public void Compute(UnitBase? caster, UnitBase target, IReadOnlyList<float> values) =>
        _atkPerStack = Util.AbsCeilToLong(values[0] * target[StatCategory.Base, StatType.Atk]);

    public override int AddStack(UnitBase hasUnit, int added)
    {
        int delta = base.AddStack(hasUnit, added);
        // Follows delta, not added: the base call returns 0 for a fallen unit or a full count.
        hasUnit.AddStat(StatCategory.Current, StatType.Atk, _atkPerStack * delta);
        return delta;
    }

    public override void ResetStack(UnitBase hasUnit)
    {
        // Must come before the base call, which sets CurrentStack to 0. With 3 stacks of 20
        // attack, this takes back 60.
        hasUnit.AddStat(StatCategory.Current, StatType.Atk, -_atkPerStack * CurrentStack);
        base.ResetStack(hasUnit);
    }

    public void Post(UnitBase hasUnit, ActiveSkillType skillType)
    {
        if (skillType != ActiveSkillType.Mana) return;
        ResetStack(hasUnit);
        UpdateUI(hasUnit, invokeUpFx: false);
    }

    public void Hit(UnitBase hasUnit) => AddStack(hasUnit, 1);

    public void HitFx(UnitBase hasUnit)
    {
        if (!hasUnit.IsHpZero) UpdateUI(hasUnit, invokeUpFx: true);
    }

    /// <summary>Its count outlives its unit.</summary>
    public override IReadOnlyList<FxHits> Broadcast(UnitBase hasUnit, UnitBase deadUnit) => [];
}
