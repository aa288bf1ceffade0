using Game.Battle.Hud;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <summary>Lets the player say whom a skill or a boost is for.</summary>
internal sealed class FunctionTargetManager(IngameStageManager battle)
{
    /// <summary>Marks everybody who can be chosen. An earlier choice that is still open ends without one.</summary>
    /// <returns>How many there are.</returns>
    public int Show(UseFunctionCategory category, long id, SkillFunctionCustomData function, TeamType casterTeam, int[] param)
    {
        Close();
        var units = GetCandidates(function.Data.FunctionTarget, casterTeam);
        units.RemoveAll(unit => IsNeedless(function.Data.FunctionType, unit));
        battle.Show.OfferTargets(units, new SelectTargetContainer(category, id, 0, param), battle.SelectTarget);
        return units.Count;
    }

    public void Close() => battle.Show.CloseTargets();

    private List<UnitBase> GetCandidates(FunctionTarget target, TeamType casterTeam)
    {
        var teams = battle.TeamManager;
        var opposite = casterTeam == TeamType.Card ? TeamType.Field : TeamType.Card;
        return target switch
        {
            FunctionTarget.All => [.. teams.GetAliveUnits(TeamType.Field), .. teams.GetAliveUnits(TeamType.Card)],
            FunctionTarget.EnemySelected or FunctionTarget.EnemyAll or FunctionTarget.EnemyRandom or FunctionTarget.EnemySelectedLR => teams.GetAliveUnits(opposite),
            FunctionTarget.OwnAll or FunctionTarget.OwnSelected or FunctionTarget.OwnSelectedLR or FunctionTarget.OwnRandom => teams.GetAliveUnits(casterTeam),
            FunctionTarget.EnemyAllDead => teams.GetDeadUnits(opposite),
            FunctionTarget.OwnSelectedDead or FunctionTarget.OwnAllDead => teams.GetDeadUnits(casterTeam),
            _ => [],
        };
    }

    /// <summary>Nobody wastes a heal on those who have lost nothing, or mana on those who cannot take any.</summary>
    private static bool IsNeedless(FunctionType type, UnitBase unit) => type switch
    {
        FunctionType.HealNormalPctMaxHP or FunctionType.HealNormalPct or FunctionType.HealNormal => unit.IsFullHp,
        FunctionType.HealManaPctMaxMana => unit.IsFullMp || unit.HasFunction<IFunctionLimitManaCharge>(),
        _ => false,
    };
}
