using Game.Battle.Flow;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Battle.Tests.Fights;

/// <summary>The game's own heroes, monsters and skills in battles.</summary>
public sealed class GameSkillTests(PackagedTables tables) : IClassFixture<PackagedTables>
{
    private static readonly BlockType[] Colors = [BlockType.Red, BlockType.Green, BlockType.Purple, BlockType.Yellow, BlockType.Blue];

    private readonly int[] _heroes = [.. tables.Manager.UnitRepository.GetValues().Select(static hero => hero.Id)];
    private readonly int[] _monsters = [.. tables.Manager.MonsterRepository.GetValues().Select(static monster => monster.Id)];

    [Fact]
    public void Every_function_of_a_skill_does_something()
    {
        HashSet<string> idle = [];
        foreach (var row in tables.Manager.SkillFunctionRepository.GetValues())
        {
            var fight = new Fight(tables.Manager, _heroes[..2], _monsters[..1]);
            var hits = fight.Use(row.Id);
            bool acts = row.SE1ID != 0 || hits.Count == 0 || hits.Exists(static hit => hit.FunctionOutputs.Count > 0);
            if (!acts && row.FunctionType != FunctionType.None) idle.Add($"{row.FunctionType}");
        }

        // What is left changes the board or the stage alone.
        Assert.Equal(["Collapse", "TimeBomb"], idle.Where(static type => !type.StartsWith("Puzzle", StringComparison.Ordinal)).Order());
    }

    [Fact]
    public void Gear_fights_along_as_long_as_it_is_unleashed()
    {
        const int Edge = 801, Padding = 805;
        var hero = (CardUnit)new Fight(tables.Manager, _heroes[..1], _monsters[..1]).Hero;
        hero.PassiveSkills.Clear();
        hero.WearGear([11, 10, 0], [Edge, Padding, 0]);
        hero.InvokePassiveTiming(FunctionTiming.BattleStart, 1);
        Assert.Equal((105, 100), (hero[StatCategory.Current, StatType.Atk], hero[StatCategory.Current, StatType.Def]));
    }

    /// <summary>Critical blows and skill damage are of no use to those who heal, or let glims strike.</summary>
    [Fact]
    public void Gear_helps_whoever_wears_it()
    {
        var functions = tables.Manager.EquipmentPassiveRepository.GetValues().SelectMany(row => tables.Manager.PassiveSkillCustomRepository.Get(row.PassiveId).Functions);
        Assert.DoesNotContain(
            functions, static function => function.Data.FunctionType is FunctionType.DamageRatePctSkill or FunctionType.StatPctCriRate or FunctionType.StatPctCriDmgRate);
    }

    /// <summary>A supply is paid for, Bram's shield joins what heroes put up for themselves, and what a foe has brought along stays: whatever comes later comes on top.</summary>
    [Theory]
    [InlineData("boost_power", "rosa_5")]
    [InlineData("boost_power", "boost_rainbow")]
    [InlineData("boost_luck", "boost_rainbow")]
    [InlineData("boost_rainbow", "rosa_5")]
    [InlineData("boost_shield", "bram_5")]
    [InlineData("sela_b_5", "bram_5")]
    [InlineData("bram_5", "juno_b_5")]
    [InlineData("bram_5", "dozer_b_5")]
    [InlineData("bram_5", "bolt_p1_5")]
    [InlineData("rosa_5", "charm")]
    [InlineData("pumpkin_red", "charm")]
    [InlineData("rosa_5", "wick_awake")]
    [InlineData("mina_b_5", "flurry_5")]
    [InlineData("mina_b_5", "gus_b_5")]
    [InlineData("mina_p1_9", "flurry_awake")]
    [InlineData("pip_5", "juno_5")]
    [InlineData("stage_aura", "ring", true)]
    [InlineData("stage_immortal", "bubbles", true)]
    public void A_weak_effect_does_not_end_a_strong_one(string strong, string weak, bool isOfFoe = false)
    {
        const int Rosa = 1009;
        var fight = new Fight(tables.Manager, [Rosa], _monsters[..1]);
        fight.Enemy.AddStat(StatCategory.Base, StatType.Hp, 1_000_000);
        fight.Enemy.SetHp(1);
        fight.Use(strong);
        var effects = GetEffects();
        Assert.NotEmpty(effects);
        fight.Use(weak, isOfFoe ? fight.Enemy : null);
        Assert.Empty(effects.Except(GetEffects()));

        StatusEffect[] GetEffects() => [.. fight.Hero.IngStatusEffects.Values, .. fight.Enemy.IngStatusEffects.Values];
    }

    /// <summary>The foe's skill is ready. Without the hourglass it comes at once.</summary>
    [Fact]
    public void An_hourglass_holds_back_a_ready_skill_for_two_turns()
    {
        const int Grumblecap = 3031;
        var fight = new Fight(tables.Manager, _heroes[..1], [Grumblecap]);
        fight.Enemy.SetMp(1);
        fight.Use("boost_time");
        for (int i = 0; i < 3; i++)
        {
            Assert.Empty(fight.Used);
            fight.PlayTurn();
        }

        Assert.Equal([(fight.Enemy.UId, ActiveSkillType.Mana)], fight.Used);
    }

    /// <summary>Each costs gold and a handbook.</summary>
    [Fact]
    public void Every_lesson_makes_a_skill_better()
    {
        var sets = tables.Manager.FunctionSetRepository.GetValues().Where(static set => char.IsDigit(set.Id[^1])).ToDictionary(static set => set.Id, Read);
        Assert.DoesNotContain(sets, set => sets.GetValueOrDefault(set.Key[..^1] + (char)(set.Key[^1] + 1)) == set.Value);

        string Read(FunctionSetData set) => string.Join(' ', tables.Manager.FunctionSetCustomRepository.Get(set.Id).SkillFunctions.Select(static function => function.Data)
            .Select(static row => $"{row.Value1} {row.Value2} {row.Value3} {row.SE1V1} {row.SE1V2} {row.SE2V1} {row.LinkFunctionSet}"));
    }

    /// <summary>Some skills take a bare share of the attack, or let glims strike: nothing makes them critical or stronger.</summary>
    [Fact]
    public void Whoever_raises_the_own_skill_has_one_that_can_rise()
    {
        var raising = tables.Manager.SkillFunctionRepository.GetValues()
            .Where(static row => row is { FunctionTarget: FunctionTarget.OwnSelf, FunctionType: FunctionType.DamageRatePctSkill or FunctionType.StatPctCriDmgRate })
            .Select(static row => row.Id).ToHashSet();
        List<string> idle = [];
        foreach (int id in _heroes)
        {
            var own = Start(id).Hero.PassiveSkills.SelectMany(static skill => skill.Functions).Select(static function => function.Data.Id);
            idle.AddRange(own.Where(raising.Contains).Where(function => Damage(id, function) <= Damage(id, null)));
        }

        Assert.Empty(idle);

        Fight Start(int hero) => new(tables.Manager, [hero], _monsters[..1], level: 20);

        long Damage(int hero, string? first)
        {
            var fight = Start(hero);
            if (first != null) fight.Use(first).ForEach(static hit => hit.FunctionOutputs.ForEach(hit.Target.AddFunction));
            Assert.True(fight.Hero.HasSkill(ActiveSkillType.Mana, out var skill));
            return fight.Use(skill.Functions[0].Data.Id).SelectMany(static hit => hit.FunctionOutputs).OfType<FunctionDamage>().Sum(static damage => -damage.Damage);
        }
    }

    /// <summary>Heroes and monsters drawn by the seed fight until one side has fallen, and the hits account for all health.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Battles_end_and_their_books_are_right(int seed)
    {
        var draw = new Random(seed);
        for (int battle = 0; battle < 100; battle++)
        {
            var fight = new Fight(tables.Manager, draw.GetItems(_heroes, 5), draw.GetItems(_monsters, 3), level: 20) { Dice = new Random(seed + battle) };
            int turns = 0;
            for (; turns < 200 && !fight.TeamManager.HasDeadTeam; turns++) fight.PlayTurn(() => Move(fight, draw));
            Assert.InRange(turns, 1, 199);
            foreach (var (unit, change) in fight.Books)
            {
                // Who came back from the dead did so without a hit.
                if (fight.GetLog(LogValue.DeadCount, unit) == (unit.IsDead ? 1 : 0)) Assert.Equal(unit.InitHp + change, unit.CurrentHp);
            }
        }
    }

    /// <summary>A few matches, and every skill that is ready.</summary>
    private static void Move(Fight fight, Random draw)
    {
        foreach (var type in draw.GetItems(Colors, 4))
        {
            var (_, units, accuracy, rate) = fight.TeamManager.ElementalAttribute(type);
            var attack = new BlockAttack(type, BlockTypeExt.Normal, BlockCategory.Normal, EBlockDestroyReason.NormalMatch, 0, units);
            foreach (var hit in Hit.CreateBlockHit(attack, accuracy, 0, rate, [fight.TeamManager.GetRandomUnit(TeamType.Field)], manaCharge: true, comboCnt: 0))
            {
                hit.ApplyFunction();
                fight.Record(HitRecord.UnitNormal, hit);
                fight.Run(hit.UIHit());
            }

            fight.TeamManager.AddMana(90, type, default);
        }

        foreach (var hero in fight.Heroes)
        {
            if (fight.TeamManager.HasDeadTeam || !hero.CanUse(ActiveSkillType.Mana, out _, out _)) continue;
            hero.UseMana();
            fight.UseSkill(hero, ActiveSkillType.Mana);
        }
    }
}
