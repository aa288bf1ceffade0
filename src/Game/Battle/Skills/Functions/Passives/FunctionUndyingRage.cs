using System.Collections;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using QvMetaTable.Custom;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>At the end of a phase that leaves its unit with little health, its linked functions act; so and so many times in a battle.</summary>
public sealed class FunctionUndyingRage(float invokeHpPct, int remainCost, SkillFunctionCustomData[] functions) : IFunctionPhaseEnd
{
    public int RemainCost { get; private set; } = remainCost;

    public IEnumerator PhaseEnd(UnitBase hasUnit)
    {
        if (RemainCost < 1 || hasUnit.HpPct >= invokeHpPct) yield break;
        foreach (var (function, hits) in Act(hasUnit)) yield return hasUnit.UI.InvokeFunction(function, hits);
    }

    /// <summary>A status effect that does not take hold ends it unseen, and it costs nothing.</summary>
    private List<FunctionHits> Act(UnitBase hasUnit)
    {
        var info = hasUnit.Battle.GetTargetInfo(hasUnit.UId, 0);
        List<FunctionHits> results = [];
        foreach (var function in functions)
        {
            var hits = IngameUtil.ApplyFunction(info, HitRecord.UnitSkill, function);
            if (hits.Exists(static hit => hit.FunctionOutputs.Exists(static output => output is FunctionFailStatusEffect))) return results;
            results.Add(new FunctionHits(function, hits));
        }

        RemainCost--;
        return results;
    }
}
