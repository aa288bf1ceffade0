using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Tests;
using Game.Tests.MetaTable;
using QvMetaTable.Defines;

namespace Battle.Tests.Flow;

/// <summary>Every mode can be fought to its end.</summary>
public sealed class ModeBattleTest(PackagedTables tables) : PackageTest, IClassFixture<PackagedTables>
{
    private readonly ModeBattles _battles = new(tables.Manager);

    public static TheoryData<string> Modes => [.. ModeBattles.All];

    [Theory]
    [MemberData(nameof(Modes))]
    public void A_battle_runs_from_its_start_to_its_end(string mode)
    {
        var battle = _battles.Begin(mode, heroLevel: 10);
        bool isOver = ModeBattles.Play(battle);
        Assert.Empty(Errors);
        Assert.True(isOver, $"The battle hangs in turn {battle.BattleLog.GetTurn(ExtractType.Total)}, {battle.BattleState}.");
    }

    /// <summary>Five bars of health in three shapes, of which the last alone decides.</summary>
    [Fact]
    public void A_boss_rises_until_his_last_self_is_beaten()
    {
        var battle = _battles.Begin("advent", heroLevel: 100);
        Assert.True(ModeBattles.Play(battle));
        var boss = (AdventRaidBoss)battle.TeamManager.GetUnits(TeamType.Field)[0];
        Assert.Equal((false, true, 5), (battle.Failed, boss.IsBeaten, boss.Step));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_clown_that_nobody_stops_curses_a_hero()
    {
        var battle = _battles.Begin("circus", heroLevel: 10);
        ModeBattles.Play(battle);
        Assert.All(_battles.Curses, curse => Assert.Contains(battle.CardHeroes, hero => hero.UnitMetaId == curse.HeroMetaId));
        Assert.NotEmpty(_battles.Curses);
    }

    [Fact]
    public void Long_matches_hurt_more_with_every_turn()
    {
        var battle = _battles.Begin("duel", heroLevel: 10);
        var constants = tables.Manager.ConstantRepository;
        float start = constants.GetFloat(ConstantKeys.TieBreakerStartDamageRate), step = constants.GetFloat(ConstantKeys.TieBreakerTurnAddDamageRate);
        List<float> rates = [];
        for (int turn = 1; turn <= constants.GetInt(ConstantKeys.TieBreakerStartTurn) + 2; turn++)
        {
            battle.BattleLog.IncreaseTurn();
            rates.Add(battle.AdjustTieBreaker());
        }

        Assert.Equal([0, start, start + step, start + (2 * step)], rates[^4..]);
    }
}
