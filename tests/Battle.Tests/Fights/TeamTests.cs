using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Services;
using QvCore.Puzzle.Common;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>What the teams do at each step.</summary>
public sealed class TeamTests(SmallTables tables) : IClassFixture<SmallTables>
{
    private readonly Fight _fight = new(tables.Manager);

    [Theory]
    [InlineData(1, "2")]
    [InlineData(2, "1 3")]
    [InlineData(3, "0 2 4")]
    [InlineData(4, "0 1 3 4")]
    [InlineData(5, "0 1 2 3 4")]
    public void Monsters_spread_over_the_field_and_heroes_do_not(int count, string places)
    {
        _fight.SetWave(2, [.. Enumerable.Repeat(new MonsterAwayData(1, 1, 2, []), count)]);
        Assert.Equal(places, string.Join(' ', _fight.Enemies.Select(enemy => enemy.Index)));
        Assert.Equal(4004, _fight.Enemy.UId);                        // the first wave had three

        var stat = new Stat(_ => 100);
        _fight.SetWave(3, [.. Enumerable.Repeat(new WarMemberAwayData(1, 1, 2, [1], 0, 0, stat, 0), count)]);
        Assert.Equal(Enumerable.Range(0, count), _fight.Enemies.Select(enemy => enemy.Index));
        Assert.True(_fight.Enemy.IsDead);
    }

    /// <summary>The first defender of a war has fallen to an earlier attack.</summary>
    [Fact]
    public void Only_who_falls_in_this_battle_can_be_brought_back()
    {
        _fight.SetWave(1, [.. new long[] { 0, 1 }.Select(static health => new WarMemberAwayData(1, 1, 2, [1], 0, 0, new Stat(_ => 100), health))]);
        _fight.Use("DamageNormalPct", null, -1);
        Assert.Equal([1], _fight.TeamManager.GetDeadUnits(TeamType.Field).Select(static defender => defender.Index));
    }

    /// <summary>An enemy attacks every third turn. Its skill, at full mana after five turns, puts the attack off by one.</summary>
    [Fact]
    public void Enemies_take_turns()
    {
        _fight.SetWave(1, [new MonsterAwayData(1, 1, 1, [])]);
        string course = "";
        for (int i = 0; i < 9; i++)
        {
            _fight.Used.Clear();
            _fight.PlayTurn();
            course += _fight.Used.Find(used => used.UId == _fight.Enemy.UId) switch { (0, _) => "-", (_, ActiveSkillType.Mana) => "S", _ => "A" };
        }

        Assert.Equal("A--A-SA--", course);
        Assert.Equal(9 * 1000, _fight.GetLog(LogValue.StartHp, _fight.Enemy));
    }

    /// <summary>Every third turn is an attack, from the second on.</summary>
    [Theory]
    [InlineData(0, 0, "-A--A")]
    [InlineData(1, 1, "--A--")]                      // long before the attack
    [InlineData(2, 1, "--A--")]                      // instead of it
    [InlineData(2, 2, "---A-")]
    public void A_stun_puts_the_attack_off_by_as_many_turns_as_it_lasts(int turn, int length, string course)
    {
        const int Stun = 9;
        _fight.SetWave(1, [new MonsterAwayData(1, 1, 2, [])]);
        string seen = "";
        for (int i = 1; i <= 5; i++)
        {
            _fight.Used.Clear();
            if (i == turn) _fight.Enemy.ApplyStatusEffect(Stun, [], length, _fight.Hero, null);
            _fight.PlayTurn();
            seen += _fight.Used.Exists(used => used == (_fight.Enemy.UId, ActiveSkillType.Normal)) ? "A" : "-";
        }

        Assert.Equal(course, seen);
    }

    [Fact]
    public void Blocks_bring_mana_to_the_heroes_of_their_colour()
    {
        var fight = new Fight(tables.Manager, [ColorType.Red, ColorType.Blue, ColorType.Neutral, ColorType.Red]);
        fight.Heroes[3].SetHp(0);
        fight.TeamManager.AddMana(5, BlockType.Red, default);
        fight.TeamManager.AddMana(5, BlockType.Gimmick, default);
        Assert.Equal([5, 0, 5, 0], fight.Heroes.Select(hero => hero.CurrentMp));

        var (_, units, accuracy, _) = fight.TeamManager.ElementalAttribute(BlockType.Blue);
        Assert.Equal((2, 1000), (units.Count, accuracy));
    }

    [Fact]
    public void A_death_is_shown_once()
    {
        int deaths = 0;
        _fight.EventManager.AddEvent(EventClassType.InGame, TeamManager.OnUnitDead, (_, _, _, _, _) => deaths++);
        _fight.Use("DamageNormal", null, -5000);
        for (int i = 0; i < 2; i++) _fight.Run(_fight.TeamManager.DeadFx());
        Assert.Equal((1, true), (deaths, _fight.Enemy.UI.IsDead));
    }

    [Fact]
    public void A_monster_that_rises_keeps_its_mana_and_what_is_with_it()
    {
        var enemy = (FieldUnit)_fight.Enemy;
        enemy.AddMp(49, out _);
        enemy.ApplyStatusEffect(2, [0.5f], 3, null, null);
        enemy.SetHp(0);
        _fight.Run(enemy.PhaseUp(enemy.MetaId));
        Assert.Equal((2, 2000, 49, 150), (enemy.Level, enemy.CurrentHp, enemy.CurrentMp, enemy[StatCategory.Current, StatType.Atk]));
        _fight.Run(enemy.PhaseUp((int)ColorType.Purple));
        Assert.Equal((1, 1000, ColorType.Purple), (enemy.Level, enemy.CurrentHp, enemy.ColorType));
    }
}
