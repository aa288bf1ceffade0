/*
 * Turns stacks into defence for the living members of its team. Another unit's death adds one
 * stack through Broadcast, and a skill of type Mana adds stackPerActive through Post, both up to
 * maxStack. The unit's own death resets the count through the base Broadcast, and with it the
 * team's defence.
 */
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>Counts deaths and its unit's skills. The whole team gets defence for each.</summary>
public sealed class FunctionGuardianPassive(float defPerStack, int maxStack, int stackPerActive, string? incFx, string? stackFx)
    : FunctionStack(maxStack, incFx, stackFx), IFunctionPostUse
{
    public override int AddStack(UnitBase hasUnit, int added)
    {
        int delta = base.AddStack(hasUnit, added);
        if (delta == 0) return 0;
        foreach (var unit in hasUnit.Battle.TeamManager.GetAliveUnits(hasUnit.MyTeamType))
        {
            // Counts only the new stacks: with 200 base defence, 0.25 per stack and a delta of 2,
            // the unit gets 100.
            long def = Util.AbsCeilToLong(unit[StatCategory.Base, StatType.Def] * (defPerStack * delta));
            unit.AddStat(StatCategory.Current, StatType.Def, def);
            // Keeps the exact amount with the unit, so that Revert can subtract it even if base
            // defence has changed.
            unit.AddFunction(new FunctionGuardianDef(def));
        }

        return delta;
    }

    public override void ResetStack(UnitBase hasUnit)
    {
        base.ResetStack(hasUnit);
        // Goes through GetUnits and not GetAliveUnits, so members that have fallen since are not
        // left out.
        foreach (var unit in hasUnit.Battle.TeamManager.GetUnits(hasUnit.MyTeamType)) unit.RemoveFunction<FunctionGuardianDef>();
    }

    public void Post(UnitBase hasUnit, ActiveSkillType skillType)
    {
        if (skillType != ActiveSkillType.Mana) return;
        AddStack(hasUnit, stackPerActive);
        UpdateUI(hasUnit, invokeUpFx: true);
    }

    public override IReadOnlyList<FxHits> Broadcast(UnitBase hasUnit, UnitBase deadUnit)
    {
        if (hasUnit != deadUnit) AddStack(hasUnit, 1);
        return base.Broadcast(hasUnit, deadUnit);
    }

    public override void DeadUI(UnitBase hasUnit, UnitBase deadUnit)
    {
        base.DeadUI(hasUnit, deadUnit);
        if (!hasUnit.IsHpZero) UpdateUI(hasUnit, invokeUpFx: true);
    }
}
