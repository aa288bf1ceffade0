using Game.Battle.Flow;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>How much damage there is, whom it reaches and what it leads to.</summary>
public sealed class HitTests(SmallTables tables) : IClassFixture<SmallTables>
{
    private readonly Fight _fight = new(tables.Manager);

    /// <summary>With 100 attack against 100 defence a skill has the force 10 + 0.5 * 100, and a block the same.</summary>
    [Theory]
    [InlineData("DamageNormalPct", -60, new float[] { -1 })]
    [InlineData("DamageNormalPct", 0, new float[] { 1 })]            // damage is negative in the tables
    [InlineData("DamageNormal", -100, new float[] { -99.5f })]
    [InlineData("DamageNormalPctMaxHP", -100, new float[] { -0.1f })]
    [InlineData("DamageTargetHpRatePct", -90, new float[] { -1, -0.5f })]
    [InlineData("DamageTargetDebuffNmbPct", -60, new float[] { -1, 0.5f, -2 })]
    [InlineData("DamageTargetStatDefPct", -120, new float[] { -1, -0.1f, 0 })]
    [InlineData("ChangeTargetHp", -998, new float[] { 2.5f })]       // halves go to the even number
    [InlineData("ChangeTargetHpPct", -750, new float[] { 0.25f })]
    public void Skills_take(string function, long damage, float[] values)
    {
        _fight.Use(function, null, values);
        Assert.Equal(1000 + damage, _fight.Enemy.CurrentHp);
    }

    [Theory]
    [InlineData("HealNormal", 50, new float[] { 50 })]
    [InlineData("HealNormalPct", 60, new float[] { 1 })]
    [InlineData("HealNormalPctMaxHP", 100, new float[] { 0.1f })]
    [InlineData("ChangeTargetHp", 300, new float[] { 400 })]
    [InlineData("InstantResurrection", 400, new float[] { 0.5f })]
    public void Skills_give(string function, long health, float[] values)
    {
        _fight.Enemy.SetHp(0.1f);
        _fight.Use(function, null, values);
        Assert.Equal(100 + health, _fight.Enemy.CurrentHp);
    }

    /// <summary>Rates of the attacker and the target add up; the gap between the levels weakens heroes and strengthens enemies.</summary>
    [Theory]
    [InlineData(0.5f, -0.25f, 0, -75, -75)]
    [InlineData(0, 0, 0.5f, -30, -90)]
    public void Rates_change_skills(float damageRate, float takeRate, float levelGap, long byHero, long byEnemy)
    {
        foreach (var unit in new[] { _fight.Hero, _fight.Enemy })
        {
            unit.AddFunction(new FunctionDamageRatePct(damageRate));
            unit.AddFunction(new FunctionTakeDamageRatePct(takeRate));
        }

        _fight.LevelGap = levelGap;
        Assert.Equal(byHero, Hit.GetSkillDamage(_fight.Hero, _fight.Enemy, isCritical: false, -1));
        Assert.Equal(byEnemy, Hit.GetSkillDamage(_fight.Enemy, _fight.Hero, isCritical: false, -1));
        Assert.Equal(2 * byHero, Hit.GetSkillDamage(_fight.Hero, _fight.Enemy, isCritical: true, -1));
    }

    [Fact]
    public void Rates_change_healing()
    {
        _fight.Hero.AddFunction(new FunctionHealRatePct(0.5f));
        _fight.Enemy.AddFunction(new FunctionTakeHealRatePct(-0.25f));
        Assert.Equal(125, Hit.GetHealAmount(_fight.Hero, _fight.Enemy, 100));
    }

    [Theory]
    [InlineData("DamageNormalPct", -120)]
    [InlineData("DamageNormalCasterPctAtk", -200)]                   // no defence softens it
    public void A_showdown_raises_all_damage(string function, long damage)
    {
        _fight.TieBreaker = 1;
        _fight.Use(function, null, -1);
        Assert.Equal(1000 + damage, _fight.Enemy.CurrentHp);
    }

    /// <summary>The first enemy is green, the second red, the third yellow.</summary>
    [Theory]
    [InlineData(BlockType.Red, 0, -90, ElementalComparity.Advantage)]
    [InlineData(BlockType.Blue, 0, -30, ElementalComparity.Penalty)]
    [InlineData(BlockType.Red, 1, -60, ElementalComparity.Equivalent)]
    [InlineData(BlockType.Yellow, 2, -7, ElementalComparity.Penalty)]            // for whom no hero stands
    public void Blocks_strike_by_colour(BlockType type, int enemy, long damage, ElementalComparity comparity)
    {
        var hit = Assert.Single(Hit.CreateBlockHit(Attack(type), 1000, 0, 0, [_fight.Enemies[enemy]], manaCharge: true, comboCnt: 0));
        hit.ApplyFunction();
        Assert.Equal((1000 + damage, comparity, 10), (hit.Target.CurrentHp, hit.ElementalComparity, hit.Target.CurrentMp));
    }

    [Fact]
    public void Blocks_strike_in_many_ways()
    {
        UnitBase[] red = [_fight.Enemies[1]];
        var attack = Attack(BlockType.Red);
        BlockHitInfo[] hits =
        [
            .. Hit.CreateBlockHit(attack, 1000, 0.5f, 0.5f, red, false, 0),
            .. Hit.CreateMissileBlockHit(attack, 1000, 0, 0.5f, red, false, 0),
            .. Hit.Create2X2BlockHit(attack, 1000, 0.5f, 0, red, false, 0),
            .. Hit.CreateStraightBlockHit(attack with { ExtType = BlockTypeExt.Vertical }, 1000, 0, red, false, 0.5f),
            .. Hit.CreateStraightBlockHit(attack, 1000, 0, red, false, 1),       // no stripe at all
        ];
        Assert.Equal([-135, -270, -180, -30, 0], hits.Select(hit => ((FunctionDamage)hit.FunctionOutputs[0]).Damage));
    }

    [Fact]
    public void A_dodge_saves_from_everything()
    {
        _fight.Enemy.AddStat(StatCategory.Current, StatType.Dodge, 1001);
        _fight.Use("DamageNormal", null, -100);
        _fight.Use("DmgNmlPctRmvBuff", null, -100);
        Assert.Equal((1000, 2), (_fight.Enemy.CurrentHp, _fight.GetLog(LogValue.DodgeCount, _fight.Enemy)));
        _fight.Use("AlwaysHitDamageNormal", null, -100);
        Assert.Equal(900, _fight.Enemy.CurrentHp);
    }

    /// <summary>The health that the caster, its target and the target's neighbour are left with.</summary>
    [Theory]
    [InlineData("CounterAttack", "DamageNormal", 940, 900, 1000)]
    [InlineData("CounterAttackBlockColorRed", "DamageNormal", 1000, 900, 1000)]
    [InlineData("DamageLink", "DamageNormal", 1000, 950, 950)]
    [InlineData("ImmuneDamage", "DamageNormal", 1000, 1000, 1000)]
    [InlineData("ImmuneDamage", "ChangeTargetHp", 1000, 0, 1000)]                // past all limits
    [InlineData("None", "SplashDamageNormalPct", 1000, 0, 970)]
    public void Damage_goes_on(string protection, string function, long caster, long target, long neighbour)
    {
        UnitBase[] linked = [_fight.Enemies[0], _fight.Enemies[1]];
        foreach (var output in _fight.Use(protection)[0].FunctionOutputs) linked[0].AddFunction(output);
        if (protection == "DamageLink") linked[1].AddFunction(new FunctionDamageLink(null));
        _fight.Use(function, null, function == "DamageNormal" ? -100 : function == "ChangeTargetHp" ? 0 : -1000);
        Assert.Equal((caster, target, neighbour), (_fight.Hero.CurrentHp, linked[0].CurrentHp, linked[1].CurrentHp));
    }

    /// <summary>Of 100 damage. Values are the limit and what damage beyond it, or below it, becomes.</summary>
    [Theory]
    [InlineData("HigherDamageForce", -50, -30, 30)]
    [InlineData("HigherDamageForce", -50, -300, 100)]                            // a limit never makes it worse
    [InlineData("HigherDamageForce", -200, -30, 100)]
    [InlineData("LowerDamageForce", -200, 0, 0)]
    [InlineData("LowerDamageForce", -200, -300, 100)]
    public void A_limit_can_only_lessen_the_damage(string limit, float from, float to, long damage)
    {
        foreach (var output in _fight.Use(limit, null, from, to)[0].FunctionOutputs) _fight.Enemy.AddFunction(output);
        _fight.Use("DamageNormal", null, -100);
        Assert.Equal(1000 - damage, _fight.Enemy.CurrentHp);
    }

    /// <summary>A hero lends his strength to the stage. His friends do not hold him responsible for its gas.</summary>
    [Fact]
    public void Nobody_strikes_back_at_a_friend()
    {
        _fight.Heroes[1].AddFunction(new FunctionCounterDamage(-1, null, BlockType.None));
        IngameUtil.ApplyFunction(_fight.Hero, HitRecord.StageEffect, _fight.Tables.SkillFunctionCustomRepository.Get("DamageNormalPctMaxHP"), _fight.Heroes);
        Assert.Equal(_fight.Hero.CurrentHp, _fight.Heroes[1].CurrentHp);
    }

    /// <summary>Who of the caster and the enemy has the debuff in the end.</summary>
    [Theory]
    [InlineData(HitRecord.UnitSkill, true, false)]
    [InlineData(HitRecord.StageEffect, false, false)]                            // nobody has cast it
    public void A_reflected_debuff_returns_to_who_has_cast_it(HitRecord record, bool caster, bool target)
    {
        const int Silence = 7;
        _fight.Enemy.AddFunction(new FunctionReflectDebuff());
        IngameUtil.ApplyFunction(_fight.Hero, record, _fight.Tables.SkillFunctionCustomRepository.Get($"Effect{Silence}"), [_fight.Enemy]);
        Assert.Equal((caster, target), (_fight.Hero.IngStatusEffects.ContainsKey(Silence), _fight.Enemy.IngStatusEffects.ContainsKey(Silence)));
    }

    /// <summary>A second blow, or a rocket that still flies, finds him on the ground. His own cure may come when a counter-blow has felled him.</summary>
    [Fact]
    public void The_fallen_neither_strike_back_nor_heal()
    {
        _fight.Enemy.AddFunction(new FunctionCounterDamage(-1, null, BlockType.None));
        foreach (string function in (string[])["ChangeTargetHp", "DamageNormal", "HealNormal"])
        {
            var row = _fight.Tables.SkillFunctionCustomRepository.Get(function);
            row.SetValue(0, function == "HealNormal" ? 50 : 0);
            IngameUtil.ApplyFunction(_fight.Hero, HitRecord.UnitSkill, row, [_fight.Enemy]);
        }

        Assert.Equal((1000, 0, true), (_fight.Hero.CurrentHp, _fight.Enemy.CurrentHp, _fight.Enemy.IsDead));
    }

    [Fact]
    public void Each_hit_is_counted_once()
    {
        _fight.Enemy.PassiveSkills.Add(new PassiveSkillContainer(1, PassiveSkillType.Passive1, _fight.Tables.PassiveSkillCustomRepository.Get(2)));
        _fight.Enemy.AddFunction(new FunctionCounterDamage(-1, null, BlockType.None));
        var hit = Assert.Single(_fight.Use("DamageNormal", null, -5000));

        // The last breath hurts both heroes, and the dead strike nobody back.
        Assert.Equal([950, 950], _fight.Heroes.Select(hero => hero.CurrentHp));
        Assert.Equal(2, Assert.Single(hit.AnotherHits).Hits.Count);
        Assert.Equal(3, _fight.Recorded.Count);
        Assert.Equal(3, _fight.Recorded.Select(one => one.Hit).Distinct().Count());
    }

    private BlockAttack Attack(BlockType type) =>
        new(type, BlockTypeExt.Normal, BlockCategory.Normal, EBlockDestroyReason.NormalMatch, 0, _fight.TeamManager.ElementalAttribute(type).Units);
}
