using System.Collections;
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>Counts its unit's skills. At the end of the phase in which it is full, the unit gets a status effect.</summary>
public sealed class FunctionDarkGolemPassive(int statusEffectId, int statusEffectTurn, int maxStack, string? incFx, string? stackFx)
    : FunctionStack(maxStack, incFx, stackFx), IFunctionPostUse, IFunctionPhaseEnd
{
    public override void ResetStack(UnitBase hasUnit)
    {
        base.ResetStack(hasUnit);
        UpdateUI(hasUnit, invokeUpFx: false);
        hasUnit.ApplyStatusEffect(statusEffectId, [], statusEffectTurn, hasUnit, null);
        hasUnit.UI.ShowStatusEffect(statusEffectId, statusEffectTurn);
    }

    public void Post(UnitBase hasUnit, ActiveSkillType skillType)
    {
        if (skillType == ActiveSkillType.Mana) AddStack(hasUnit, 1);
    }

    public IEnumerator PhaseEnd(UnitBase hasUnit)
    {
        if (FullStack) ResetStack(hasUnit);
        yield break;
    }

    /// <summary>Its count outlives its unit.</summary>
    public override IReadOnlyList<FxHits> Broadcast(UnitBase hasUnit, UnitBase deadUnit) => [];

    public override void DeadUI(UnitBase hasUnit, UnitBase deadUnit) { }
}
