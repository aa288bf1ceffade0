using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <content>Whom a skill hits.</content>
public sealed partial class TeamManager
{
    /// <param name="casterId">0 for nobody: a hero stands in for him.</param>
    /// <param name="selectedId">The unit that was chosen for this skill, or 0.</param>
    /// <param name="currentTargetId">The enemy that the player has marked, or 0.</param>
    public TargetInfo GetTargetInfo(long casterId, long selectedId, long currentTargetId)
    {
        var caster = casterId == 0 ? GetRandomUnit(TeamType.Card) : GetUnitById(casterId);
        var marked = GetUnitById(TeamType.Field, currentTargetId);
        var global = selectedId != 0 ? GetUnitById(selectedId) : marked is { IsHpZero: false } ? marked : GetRandomUnit(TeamType.Field);
        return global.MyTeamType == caster.MyTeamType
            ? new TargetInfo(caster, global, GetRandomUnit(caster.OppositeTeamType), global)
            : new TargetInfo(caster, GetRandomUnit(caster.MyTeamType), GetTauntUnit(caster.OppositeTeamType) ?? global, global);
    }

    public List<UnitBase> GetTargets(SkillFunctionCustomData function, TargetInfo info)
    {
        var (caster, own, enemy, global) = info;

        // What nobody can dodge is not drawn away either.
        if (function.Data.FunctionType is FunctionType.AlwaysHitDamageNormalPct or FunctionType.AlwaysHitDamageNormal) enemy = global;
        return function.Data.FunctionTarget switch
        {
            FunctionTarget.All => [.. GetAliveUnits(TeamType.Card), .. GetAliveUnits(TeamType.Field)],
            FunctionTarget.EnemySelected or FunctionTarget.EnemyRandom or FunctionTarget.Board => [enemy],
            FunctionTarget.EnemySelectedLR => [enemy, .. GetSidedUnit(enemy)],
            FunctionTarget.EnemyAll => GetAliveUnits(caster.OppositeTeamType),
            FunctionTarget.EnemyAllDead => GetDeadUnits(enemy.MyTeamType),
            FunctionTarget.OwnSelf => [caster],
            FunctionTarget.OwnSelfLR => [caster, .. GetSidedUnit(caster)],
            FunctionTarget.OwnSelected or FunctionTarget.OwnSelectedDead or FunctionTarget.OwnRandom => [own],
            FunctionTarget.OwnSelectedLR => [own, .. GetSidedUnit(own)],
            FunctionTarget.OwnAll => GetAliveUnits(caster.MyTeamType),
            FunctionTarget.OwnAllWithoutSelf => GetAliveUnits(caster.MyTeamType, caster.UId),
            FunctionTarget.OwnAllDead => GetDeadUnits(own.MyTeamType),
            FunctionTarget.OwnHpPctMaxHpLowest => [GetLowestHpUnit(own.MyTeamType)],
            FunctionTarget.AllYellowUnit => GetColorUnits(ColorType.Yellow),
            FunctionTarget.AllPurpleUnit => GetColorUnits(ColorType.Purple),
            FunctionTarget.AllRedUnit => GetColorUnits(ColorType.Red),
            FunctionTarget.AllGreenUnit => GetColorUnits(ColorType.Green),
            FunctionTarget.AllBlueUnit => GetColorUnits(ColorType.Blue),
            FunctionTarget.OwnAllYellowUnit => GetColorUnits(caster.MyTeamType, ColorType.Yellow),
            FunctionTarget.OwnAllRedUnit => GetColorUnits(caster.MyTeamType, ColorType.Red),
            FunctionTarget.OwnAllBlueUnit => GetColorUnits(caster.MyTeamType, ColorType.Blue),
            FunctionTarget.OwnAllGreenUnit => GetColorUnits(caster.MyTeamType, ColorType.Green),
            FunctionTarget.OwnAllPurpleUnit => GetColorUnits(caster.MyTeamType, ColorType.Purple),
            FunctionTarget.EnemyAllYellowUnit => GetColorUnits(caster.OppositeTeamType, ColorType.Yellow),
            FunctionTarget.EnemyAllRedUnit => GetColorUnits(caster.OppositeTeamType, ColorType.Red),
            FunctionTarget.EnemyAllBlueUnit => GetColorUnits(caster.OppositeTeamType, ColorType.Blue),
            FunctionTarget.EnemyAllGreenUnit => GetColorUnits(caster.OppositeTeamType, ColorType.Green),
            FunctionTarget.EnemyAllPurpleUnit => GetColorUnits(caster.OppositeTeamType, ColorType.Purple),
            _ => [],
        };
    }

    private List<UnitBase> GetColorUnits(TeamType teamType, ColorType colorType) => GetAliveUnits(teamType).FindAll(unit => unit.ColorType == colorType);

    private List<UnitBase> GetColorUnits(ColorType colorType) => [.. GetColorUnits(TeamType.Card, colorType), .. GetColorUnits(TeamType.Field, colorType)];
}
