/*
 * Blocks skills, attacks and mana through the limit interfaces it carries, and buffs through its
 * base class. Apply and Revert add and subtract the same fixed defence, while CreateUI and ClearUI
 * handle only the look.
 */
using System.Collections;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>Makes its unit a monkey, which can do nothing and which no buff helps.</summary>
public sealed class FunctionPolymorphMonkey(long def, float takeHealRate, string? clearFx) : FunctionAntiStatusEffect(StatusEffectCategory.Buff, null),
    IFunctionLimitUseSkill, IFunctionLimitUseAttack, IFunctionLimitManaCharge, IFunctionTakeHealRatePct, IApplyFunction, IRevertFunction, IFunctionShape
{
    public float TakeHealRate { get; } = takeHealRate;

    public IFunctionShape.eShapePrior ShapePrior => IFunctionShape.eShapePrior.Monkey;

    public ShapeLook Look => ShapeLook.Monkey;

    public void Apply(UnitBase unit) => unit.AddStat(StatCategory.Current, StatType.Def, def);

    public void Revert(UnitBase unit) => unit.AddStat(StatCategory.Current, StatType.Def, -def);

    /// <summary>
    /// Shows the chain, disables the skill and greys the mana; ClearUI has to undo each of these.
    /// </summary>
    public void CreateUI(UnitBase hasUnit)
    {
        hasUnit.SetPrimeShape();
        hasUnit.UI.ShowChain(true);
        hasUnit.UI.PossibleUseSkill(false);
        hasUnit.UI.GrayScaleMana(true);
    }

    public IEnumerator ClearUI(UnitBase hasUnit)
    {
        hasUnit.SetPrimeShape();
        hasUnit.UI.ShowChain(false);
        // The skill becomes usable again only with full mana, and a fallen unit is left as it is.
        if (!hasUnit.IsHpZero) hasUnit.UI.PossibleUseSkill(hasUnit.IsFullMp);
        hasUnit.UI.GrayScaleMana(false);
        // Played last, once the look and the controls have been restored.
        yield return hasUnit.Battle.Show.Play(clearFx, hasUnit);
    }
}
