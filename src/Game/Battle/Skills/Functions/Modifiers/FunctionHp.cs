using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Another full health.</summary>
public sealed class FunctionHp(float applyHpPct) : FunctionMaximum(StatType.Hp, applyHpPct)
{
    /// <summary>The end of a status effect kills nobody.</summary>
    protected override bool CanShrink(long current) => current >= 2;
}
