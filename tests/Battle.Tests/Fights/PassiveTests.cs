using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Units;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>Skills that act by themselves.</summary>
public sealed class PassiveTests(SmallTables tables) : IClassFixture<SmallTables>
{
    private readonly Fight _fight = new(tables.Manager);

    /// <summary>Those of the hero's skill act every second turn.</summary>
    [Theory]
    [InlineData(FunctionTiming.BattleStart, 1, "BattleStart")]
    [InlineData(FunctionTiming.WaveStart, 1, "WaveStart WaveStartAndTurnStart WaveStartAndPhaseStart")]
    [InlineData(FunctionTiming.TurnStart, 1, "")]
    [InlineData(FunctionTiming.TurnStart, 2, "TurnStart WaveStartAndTurnStart")]
    [InlineData(FunctionTiming.PhaseStart, 4, "WaveStartAndPhaseStart")]
    [InlineData(FunctionTiming.TurnEnd, 2, "")]
    public void Each_has_its_moment(FunctionTiming timing, int turn, string functions)
    {
        _fight.Enemy.PassiveSkills.Add(new PassiveSkillContainer(1, PassiveSkillType.Passive1, _fight.Tables.PassiveSkillCustomRepository.Get(1)));
        Assert.Equal(functions, string.Join(' ', _fight.Enemy.GetPassiveFunction(timing, turn).Select(function => function.Data.FunctionTiming)));
    }

    [Fact]
    public void A_guardian_shields_its_team_until_it_falls()
    {
        var guardian = new FunctionGuardianPassive(0.1f, 3, 2, null, "stack");
        _fight.Hero.AddFunction(guardian);
        guardian.Post(_fight.Hero, ActiveSkillType.Normal);
        guardian.Post(_fight.Hero, ActiveSkillType.Mana);
        Assert.Equal([120, 120], Defence());
        _fight.Use("DamageNormal", null, -5000);                     // a death counts one
        guardian.Post(_fight.Hero, ActiveSkillType.Mana);            // and three is the most
        Assert.Equal((3, 130), (guardian.CurrentStack, Defence()[1]));
        _fight.Use("DamageNormal", _fight.Enemies[1], -5000);
        Assert.Equal((0, 100), (guardian.CurrentStack, Defence()[1]));

        long[] Defence() => [.. _fight.Heroes.Select(hero => hero[StatCategory.Current, StatType.Def])];
    }

    [Fact]
    public void A_demon_grows_with_every_blow_until_it_strikes()
    {
        _fight.Enemy.AddFunction(_fight.Use("AncientDemonPassive", null, 0.5f, 2)[0].FunctionOutputs[0]);
        for (int i = 0; i < 3; i++) _fight.Use("DamageNormal", null, -1);
        Assert.Equal(200, _fight.Enemy[StatCategory.Current, StatType.Atk]);
        foreach (var function in _fight.Enemy.Functions<IFunctionPostUse>()) function.Post(_fight.Enemy, ActiveSkillType.Mana);
        Assert.Equal(100, _fight.Enemy[StatCategory.Current, StatType.Atk]);
    }

    [Fact]
    public void A_brawler_strikes_after_every_second_skill()
    {
        var brawler = new FunctionBrawlerPassive(2, [_fight.Tables.SkillFunctionCustomRepository.Get("Last")], null, "stack");
        _fight.Hero.AddFunction(brawler);
        brawler.Post(_fight.Hero, ActiveSkillType.Normal);           // a plain attack does not count
        foreach (long enemyHealth in new[] { 1000, 950, 950, 900 })
        {
            brawler.Post(_fight.Hero, ActiveSkillType.Mana);
            _fight.Run(_fight.Hero.PhaseEnd());
            Assert.Equal(enemyHealth, _fight.Enemy.CurrentHp);
        }
    }

    [Theory]
    [InlineData(0.3f, 1, 1000)]                                      // not below the share yet
    [InlineData(0.29f, 0, 950)]
    public void Rage_breaks_out_of_the_hurt(float health, int left, long enemyHealth)
    {
        var rage = new FunctionUndyingRage(0.3f, 1, [_fight.Tables.SkillFunctionCustomRepository.Get("Last")]);
        _fight.Hero.AddFunction(rage);
        _fight.Hero.SetHp(health);
        for (int i = 0; i < 2; i++) _fight.Run(_fight.Hero.PhaseEnd());
        Assert.Equal((left, enemyHealth), (rage.RemainCost, _fight.Enemy.CurrentHp));
    }

    [Fact]
    public void A_reaper_answers_each_death_but_its_own()
    {
        _fight.Enemy.AddFunction(new FunctionGrimReaperPassive([_fight.Tables.SkillFunctionCustomRepository.Get("Last")]));
        _fight.Use("DamageNormal", null, -5000);
        Assert.Equal(1000, _fight.Hero.CurrentHp);
        var hit = Assert.Single(_fight.Use("DamageNormal", _fight.Enemies[1], -5000));
        Assert.Equal((950, 1), (_fight.Heroes[1].CurrentHp, hit.AnotherHits.Count));
    }

    [Fact]
    public void A_last_blow_burns_only_who_stands()
    {
        _fight.Hero.SetHp(0.05f);
        _fight.Enemy.SetHp(0);
        _fight.Use("Last", _fight.Enemy);
        Assert.Equal([0, 1], _fight.Heroes.Select(static hero => hero.IngStatusEffects.Count));

        _fight.Heroes[1].AddFunction(new FunctionReflectDebuff());
        _fight.Use("Last", _fight.Enemy);
        Assert.Empty(_fight.Enemy.IngStatusEffects);
    }

    [Fact]
    public void Who_falls_can_leave_behind_what_brings_him_back()
    {
        _fight.Hero.SetHp(0);
        _fight.Use("Rise");
        Assert.True(_fight.Hero.IsHpZero);
        _fight.Run(_fight.Hero.InvokeStatusEffect(StatusEffectApplyTiming.Own));
        Assert.Equal(300, _fight.Hero.CurrentHp);
    }
}
