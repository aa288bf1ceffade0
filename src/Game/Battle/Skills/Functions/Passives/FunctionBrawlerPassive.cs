/*
 * Adds a stack for each skill of type Mana, and spends a full count in PhaseEnd, which resets it
 * and runs the linked functions. Both overrides refresh the counter themselves, so callers need
 * not call UpdateUI after them.
 */
using System.Collections;
using Game.Battle.Units;
using QvMetaTable.Custom;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>Counts its unit's skills. At the end of the phase in which it is full, its linked functions act.</summary>
public sealed class FunctionBrawlerPassive(int maxStack, SkillFunctionCustomData[] functions, string? incFx, string? stackFx)
    : FunctionStack(maxStack, incFx, stackFx), IFunctionPostUse, IFunctionPhaseEnd
{
    public override int AddStack(UnitBase hasUnit, int added)
    {
        int delta = base.AddStack(hasUnit, added);
        // A full count or a fallen unit gives 0, and then no rise is shown.
        if (delta > 0) UpdateUI(hasUnit, invokeUpFx: true);
        return delta;
    }

    public override void ResetStack(UnitBase hasUnit)
    {
        base.ResetStack(hasUnit);
        UpdateUI(hasUnit, invokeUpFx: false);
    }

    public void Post(UnitBase hasUnit, ActiveSkillType skillType)
    {
        if (skillType == ActiveSkillType.Mana) AddStack(hasUnit, 1);
    }

    public IEnumerator PhaseEnd(UnitBase hasUnit)
    {
        if (!FullStack) yield break;
        ResetStack(hasUnit);
        var info = hasUnit.Battle.GetTargetInfo(hasUnit.UId, 0);
        // ConvertAll applies all functions before the loop shows the first, so a later function
        // acts without waiting for an earlier one's display. RunDeadFx comes after the last
        // display.
        var results = Array.ConvertAll(functions, function => new FunctionHits(function, IngameUtil.ApplyFunction(info, HitRecord.UnitSkill, function)));
        foreach (var (function, hits) in results) yield return hasUnit.UI.InvokeFunction(function, hits);
        hasUnit.Battle.RunDeadFx();
    }
}
