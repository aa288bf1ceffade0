using Game.Battle.Flow;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>What stays with a unit for some turns.</summary>
public sealed class StatusEffectTests(SmallTables tables) : IClassFixture<SmallTables>
{
    private const int Poison = 1;
    private const int Strength = 2;
    private const int Bomb = 3;
    private const int Burn = 4;
    private const int Barrier = 5;
    private const int Soul = 6;
    private const int Silence = 7;
    private const int Curse = 10;

    private readonly Fight _fight = new(tables.Manager);

    private UnitBase Hero => _fight.Hero;

    /// <summary>The health, attack and number of status effects after each phase end of the holder.</summary>
    [Theory]
    [InlineData(Poison, -10, 3, "990 100 1, 980 100 1, 970 100 0, 970 100 0")]
    [InlineData(Poison, -10, -1, "990 100 1, 980 100 1, 970 100 1, 960 100 1")]
    [InlineData(Strength, 0.5, 2, "1000 150 1, 1000 100 0, 1000 100 0, 1000 100 0")]
    [InlineData(Bomb, -100, 2, "1000 100 1, 900 100 0, 900 100 0, 900 100 0")]
    [InlineData(Burn, -0.1, 2, "1000 100 1, 1000 100 1, 1000 100 1, 1000 100 1")]      // it counts after the enemies' phase
    public void Each_kind_has_its_time(int id, float value, int turn, string course)
    {
        Hero.ApplyStatusEffect(id, [value], turn, _fight.Enemy, null);
        List<string> seen = [];
        for (int i = 0; i < 4; i++)
        {
            Count(StatusEffectApplyTiming.Own);
            seen.Add($"{Hero.CurrentHp} {Hero[StatCategory.Current, StatType.Atk]} {Hero.IngStatusEffects.Count}");
        }

        Assert.Equal(course, string.Join(", ", seen));
    }

    [Fact]
    public void A_burn_is_as_hot_as_its_caster_was()
    {
        Hero.ApplyStatusEffect(Burn, [-0.1f], 2, _fight.Enemy, null);
        _fight.Enemy.AddStat(StatCategory.Current, StatType.Atk, 900);
        Count(StatusEffectApplyTiming.Enemy);
        Count(StatusEffectApplyTiming.Enemy);
        Assert.Equal((980, 0), (Hero.CurrentHp, Hero.IngStatusEffects.Count));
    }

    [Theory]
    [InlineData(Strength, 1)]                        // begins anew
    [InlineData(Bomb, 2)]                            // goes on
    public void The_same_again(int id, int turnsLeft)
    {
        Hero.ApplyStatusEffect(id, [0.5f], 2, null, null);
        Hero.ApplyStatusEffect(id, [0.5f], 1, null, null);
        Assert.Equal(turnsLeft, Hero.IngStatusEffects[id].Turn);
        Assert.Equal(id == Strength ? 150 : 100, Hero[StatCategory.Current, StatType.Atk]);
    }

    [Fact]
    public void What_ends_twice_is_taken_back_once()
    {
        Hero.ApplyStatusEffect(Strength, [0.5f], 1, null, null);
        var strength = Hero.IngStatusEffects[Strength];
        Hero.RemoveStatusEffect(Strength);
        strength.Clear();
        Assert.Equal(100, Hero[StatCategory.Current, StatType.Atk]);
    }

    [Fact]
    public void A_cleansing_leaves_the_curse_that_nothing_may_remove()
    {
        foreach (int id in new[] { Poison, Curse }) Hero.ApplyStatusEffect(id, [-0.5f], 3, null, null);
        _fight.Use("RemoveDebuff", _fight.Enemy);
        Assert.Equal([Curse], Hero.IngStatusEffects.Keys);
        Assert.Single(Hero.GetRemovableStatusEffects(StatusEffectCategory.DebuffAbsolute));
    }

    [Fact]
    public void A_broken_shield_takes_its_status_effect_with_it()
    {
        Hero.ApplyStatusEffect(Barrier, [100], 3, null, null);
        var hit = Assert.Single(_fight.Use("DamageNormal", _fight.Enemy, -150));
        Assert.Equal((950, 0), (Hero.CurrentHp, Hero.IngStatusEffects.Count));
        Assert.Single(hit.FunctionOutputs.OfType<FunctionRemoveSEs>());
    }

    [Fact]
    public void A_connected_soul_comes_back_and_can_die_again()
    {
        Hero.ApplyStatusEffect(Soul, [0.3f], 3, null, null);
        _fight.Use("DamageNormal", _fight.Enemy, -5000);
        Assert.Equal((300, false), (Hero.CurrentHp, Hero.IsDead));
        _fight.Use("DamageNormal", _fight.Enemy, -5000);
        Assert.Equal((0, true), (Hero.CurrentHp, Hero.IsDead));
        Assert.Equal(2, _fight.GetLog(LogValue.DeadCount, Hero));
    }

    [Fact]
    public void The_dead_lose_everything()
    {
        Hero.ApplyStatusEffect(Strength, [0.5f], 3, null, null);
        Hero.ApplyStatusEffect(Poison, [-5000], 3, null, null);
        Count(StatusEffectApplyTiming.Own);
        Assert.True(Hero is { IsDead: true, IngStatusEffects.Count: 0 });
        Assert.Equal(100, Hero[StatCategory.Current, StatType.Atk]);
        Assert.Empty(Hero.Die());
    }

    /// <summary>Which unit has the silence in the end, and whether the hit shows a failure.</summary>
    [Theory]
    [InlineData("", "enemy")]
    [InlineData("AntiDebuff", "nobody, failed")]
    [InlineData("AntiDebuffCC", "nobody, failed")]
    [InlineData("AntiDebuffDot", "enemy")]
    [InlineData("ReflectDebuff", "hero")]
    public void Debuffs_can_fail_or_come_back(string protection, string result)
    {
        if (protection != "") _fight.Enemy.AddFunction(_fight.Use(protection)[0].FunctionOutputs[0]);
        var hit = Assert.Single(_fight.Use($"Effect{Silence}"));
        string holder = _fight.Enemy.IngStatusEffects.ContainsKey(Silence) ? "enemy" : Hero.IngStatusEffects.ContainsKey(Silence) ? "hero" : "nobody";
        Assert.Equal(result, holder + (hit.FunctionOutputs.OfType<FunctionFailStatusEffect>().Any() ? ", failed" : ""));
    }

    private void Count(StatusEffectApplyTiming timing) => _fight.Run(Hero.InvokeStatusEffect(timing));
}
