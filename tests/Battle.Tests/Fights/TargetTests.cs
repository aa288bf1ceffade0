using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>Whom a skill hits.</summary>
public sealed class TargetTests(SmallTables tables) : IClassFixture<SmallTables>
{
    /// <summary>
    /// Heroes r, g, b, y and enemies R, G, B, Y, P from the left. The green ones have fallen. The first hero casts, the third is his own choice, and the
    /// blue enemy is the one that he means.
    /// </summary>
    [Theory]
    [InlineData(FunctionTarget.All, "r b y R B Y P")]
    [InlineData(FunctionTarget.EnemySelected, "B")]
    [InlineData(FunctionTarget.EnemyAll, "R B Y P")]
    [InlineData(FunctionTarget.EnemyRandom, "B")]
    [InlineData(FunctionTarget.OwnSelf, "r")]
    [InlineData(FunctionTarget.OwnAll, "r b y")]
    [InlineData(FunctionTarget.OwnSelected, "b")]
    [InlineData(FunctionTarget.Board, "B")]
    [InlineData(FunctionTarget.OwnSelectedDead, "b")]
    [InlineData(FunctionTarget.EnemySelectedLR, "B Y")]          // nobody stands in for the fallen neighbour
    [InlineData(FunctionTarget.OwnSelectedLR, "b y")]
    [InlineData(FunctionTarget.OwnAllDead, "g")]
    [InlineData(FunctionTarget.OwnRandom, "b")]
    [InlineData(FunctionTarget.OwnSelfLR, "r")]
    [InlineData(FunctionTarget.OwnHpPctMaxHpLowest, "y")]
    [InlineData(FunctionTarget.EnemyAllDead, "G")]
    [InlineData(FunctionTarget.AllYellowUnit, "y Y")]
    [InlineData(FunctionTarget.AllPurpleUnit, "P")]
    [InlineData(FunctionTarget.AllRedUnit, "r R")]
    [InlineData(FunctionTarget.AllGreenUnit, "")]
    [InlineData(FunctionTarget.AllBlueUnit, "b B")]
    [InlineData(FunctionTarget.OwnAllWithoutSelf, "b y")]
    [InlineData(FunctionTarget.OwnAllYellowUnit, "y")]
    [InlineData(FunctionTarget.OwnAllRedUnit, "r")]
    [InlineData(FunctionTarget.OwnAllBlueUnit, "b")]
    [InlineData(FunctionTarget.OwnAllGreenUnit, "")]
    [InlineData(FunctionTarget.OwnAllPurpleUnit, "")]
    [InlineData(FunctionTarget.EnemyAllYellowUnit, "Y")]
    [InlineData(FunctionTarget.EnemyAllRedUnit, "R")]
    [InlineData(FunctionTarget.EnemyAllBlueUnit, "B")]
    [InlineData(FunctionTarget.EnemyAllGreenUnit, "")]
    [InlineData(FunctionTarget.EnemyAllPurpleUnit, "P")]
    public void A_function_means(FunctionTarget target, string units)
    {
        var fight = new Fight(
            tables.Manager,
            [ColorType.Red, ColorType.Green, ColorType.Blue, ColorType.Yellow],
            [ColorType.Red, ColorType.Green, ColorType.Blue, ColorType.Yellow, ColorType.Purple]);
        fight.Heroes[1].SetHp(0);
        fight.Heroes[2].SetHp(0.9f);

        // The weakest has the smallest share, and still more points than the others.
        fight.Heroes[3].AddStat(StatCategory.Base, StatType.Hp, 9000);
        fight.Heroes[3].SetHp(0.4f);
        fight.Enemies[1].SetHp(0);
        var info = new TargetInfo(fight.Heroes[0], fight.Heroes[2], fight.Enemies[2], fight.Enemies[2]);

        var targets = fight.TeamManager.GetTargets(fight.Tables.SkillFunctionCustomRepository.Get($"To{target}"), info);
        Assert.Equal(units, string.Join(' ', targets.Select(Sign)));
    }

    [Fact]
    public void A_taunt_draws_all_but_what_cannot_miss()
    {
        var fight = new Fight(tables.Manager);
        fight.Enemies[2].AddFunction(new FunctionTaunt());
        Assert.Same(fight.Enemies[2], fight.Use("DamageNormal")[0].Target);
        Assert.Same(fight.Enemies[0], fight.Use("AlwaysHitDamageNormal")[0].Target);
    }

    private static string Sign(UnitBase unit) => unit.MyTeamType == TeamType.Card ? $"{unit.ColorType}"[..1].ToLowerInvariant() : $"{unit.ColorType}"[..1];
}
