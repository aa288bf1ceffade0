using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>How a unit takes what comes to it.</summary>
public sealed class UnitTests(SmallTables tables) : IClassFixture<SmallTables>
{
    private readonly Fight _fight = new(tables.Manager);

    [Theory]
    [InlineData(1000, 500, 0)]
    [InlineData(900, 500, 100)]
    [InlineData(900, -100, -100)]
    [InlineData(900, -5000, -900)]
    public void Health_stays_between_nothing_and_full(long current, long value, long applied)
    {
        _fight.Hero.AddHp(current - 1000, forceDmg: true, out _, out _);
        _fight.Hero.AddHp(value, forceDmg: false, out long sp, out long hp);
        Assert.Equal((0, applied, current + applied), (sp, hp, _fight.Hero.CurrentHp));
        Assert.False(_fight.Hero.IsDead);
    }

    [Theory]
    [InlineData(false, -120, -120, 0)]
    [InlineData(false, -200, -150, -50)]
    [InlineData(true, -120, 0, -120)]                // past all shields
    public void Barriers_break_before_dolls(bool force, long damage, long shields, long health)
    {
        var doll = new FunctionDreamDoll(50, null, null);
        var barrier = new FunctionBarrier(100, null, null);
        _fight.Hero.AddFunction(doll);
        _fight.Hero.AddFunction(barrier);
        _fight.Hero.AddHp(damage, force, out long sp, out long hp);
        Assert.Equal((shields, health, 150 + shields), (sp, hp, _fight.Hero.Sp.Current));
        Assert.True(doll.CurSp == 50 || barrier.Disposable);
    }

    [Theory]
    [InlineData(0, 3, 0, 3)]
    [InlineData(0, 3, 0.5, 5)]                       // 4.5, away from zero
    [InlineData(95, 30, 0, 5)]
    [InlineData(10, -30, 0.5, -10)]                  // nothing changes what is lost
    public void Mana_is_charged_by_a_rate_and_has_limits(long current, long value, float rate, long applied)
    {
        _fight.Hero.AddMp(current, out _);
        _fight.Hero.AddFunction(new FunctionManaChargeRatePct(rate));
        _fight.Hero.AddMp(value, out long mp);
        Assert.Equal(applied, mp);
        _fight.Hero.AddFunction(new FunctionLimitManaCharge());
        _fight.Hero.AddMp(1, out mp);
        Assert.Equal(0, mp);
    }

    [Theory]
    [InlineData(StatCategory.Current, StatType.Atk, -90, 10)]
    [InlineData(StatCategory.Current, StatType.Def, -200, 1)]
    [InlineData(StatCategory.Current, StatType.Dodge, -200, -200)]
    [InlineData(StatCategory.Base, StatType.Def, -200, 0)]
    public void Values_have_a_least(StatCategory category, StatType type, long change, long result)
    {
        _fight.Hero.AddStat(category, type, change);
        Assert.Equal(result, _fight.Hero[category, type]);
    }

    [Fact]
    public void A_bosses_health_is_exact()
    {
        _fight.Hero.AddStat(StatCategory.Base, StatType.Hp, 90_000_000_001 - 1000);
        _fight.Hero.SetHp(1);
        Assert.Equal(90_000_000_001, _fight.Hero.CurrentHp);
        _fight.Hero.SetHp(0.5f);
        Assert.InRange(_fight.Hero.CurrentHp, 44_999_990_000, 45_000_010_000);
    }

    [Fact]
    public void A_skill_needs_full_mana_and_a_free_unit()
    {
        Assert.False(CanUse());
        _fight.Hero.AddMp(99, out _);
        Assert.False(CanUse());
        _fight.Hero.AddMp(1, out _);
        Assert.True(CanUse());
        _fight.Hero.AddFunction(new FunctionLimitUseSkill());
        Assert.False(CanUse());
        _fight.Hero.RemoveFunction<FunctionLimitUseSkill>();
        _fight.Hero.SetHp(0);
        Assert.False(CanUse());

        bool CanUse() => _fight.Hero.CanUse(ActiveSkillType.Mana, out _, out bool toastMsg) && !toastMsg;
    }

    [Theory]
    [InlineData(0.2f, 500, 600, 1200, 500)]
    [InlineData(-0.5f, 1, 1, 500, 1)]                // half a point, away from zero; its end kills nobody
    [InlineData(-1f, 500, 0, 0, 0)]                  // what was lowered to nothing stays so
    public void Another_full_health_ends_as_it_began(float pct, long current, long raised, long max, long after)
    {
        _fight.Hero.AddHp(current - 1000, forceDmg: true, out _, out _);
        var function = new FunctionHp(pct);
        function.Apply(_fight.Hero);
        Assert.Equal((raised, max), (_fight.Hero.CurrentHp, _fight.Hero.MaxHp));
        function.Revert(_fight.Hero);
        Assert.Equal((after, 1000), (_fight.Hero.CurrentHp, _fight.Hero.MaxHp));
    }

    [Theory]
    [InlineData(0, 0.2f, -20, 0)]
    [InlineData(0.2f, 0.5f, -10, -20)]
    [InlineData(0.5f, 1, 0, -50)]
    public void A_blow_in_parts_shows_the_shield_first(float start, float end, long sp, long hp)
    {
        _fight.Hero.AddFunction(new FunctionBarrier(30, null, null));
        var damage = new FunctionDamage { Damage = -100 };
        damage.Apply(_fight.Hero);
        var part = damage.GetPct(start, end);
        Assert.Equal((sp, hp), (part.DeltaSp, part.DeltaHp));
    }

    [Fact]
    public void Finding_functions_allocates_nothing()
    {
        _fight.Hero.AddFunction(new FunctionBarrier(30, null, null));
        _fight.Hero.ApplyStatusEffect(5, [100], 3, null, null);
        Assert.Equal(130, Sum());
        Assert.Equal(0, Allocation.Of(() => Sum()));

        long Sum() => _fight.Hero.HasFunction<IFunctionShape>() ? _fight.Hero.Sp.Current : 0;
    }
}
