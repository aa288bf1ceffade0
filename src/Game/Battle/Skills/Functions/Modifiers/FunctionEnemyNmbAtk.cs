/*
 * Scales the attack bonus by the number of living enemies, counted at Compute and not at each
 * death.
 */
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>More attack for every enemy that stands.</summary>
public sealed class FunctionEnemyNmbAtk() : FunctionStat((StatType.Atk, 0))
{
    /// <summary>
    /// With 3 enemies, 200 base attack and a share of 0.25, the bonus is 150.
    /// </summary>
    protected override long GetWhole(UnitBase target, StatType type) =>
        target.Battle.TeamManager.GetAliveUnits(target.OppositeTeamType).Count * base.GetWhole(target, type);
}
