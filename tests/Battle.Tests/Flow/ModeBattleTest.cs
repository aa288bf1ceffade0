using System.Collections;
using Battle.Tests.Soak;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using QvApiModels.InGameVerifier;
using QvEngine;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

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

    /// <summary>His next self brings another board, on which a move of meanwhile would be lost.</summary>
    [Fact]
    public void Nobody_moves_while_a_boss_rises()
    {
        var entrance = new SlowEntrance();
        for (int seed = 1; seed <= 10; seed++)
        {
            var battle = new ModeBattles(tables.Manager) { Show = entrance }.Begin("advent", heroLevel: 100, seed);
            entrance.Battle = battle;
            Assert.True(ModeBattles.Play(battle), $"Number {seed} hangs in turn {battle.BattleLog.GetTurn(ExtractType.Total)}.");
            battle.GameObject.Destroy();
            FrameLoop.Step();
        }

        Assert.Equal((true, 0), (entrance.Count > 0, entrance.Moves));
        Assert.Empty(Errors);
    }

    /// <summary>One sees him fall first. Whoever taps the next hero meanwhile would pay for a blow at nobody.</summary>
    [Theory]
    [InlineData("raid")]
    [InlineData("advent")]
    public void A_skill_waits_until_the_boss_has_risen(string mode)
    {
        var battle = new ModeBattles(tables.Manager) { Show = new SlowSkills() }.Begin(mode, heroLevel: 10);
        var boss = battle.TeamManager.GetUnits(TeamType.Field)[0];
        StepUntil(() => battle.Touchable);
        boss.AddHp(1 - boss.CurrentHp, forceDmg: true, out _, out _);
        UnitBase[] heroes = [.. battle.TeamManager.GetUnits(TeamType.Card).OrderByDescending(static hero => hero.ActiveSkill!.Functions[0].Data.FunctionType == FunctionType.DamageNormalPct)];
        foreach (var hero in heroes) hero.AddMp(hero.MaxMp, out _);
        foreach (var hero in heroes) hero.UseSkill(ActiveSkillType.Mana);
        Assert.Equal((0, false, heroes.Length - 1), (boss.CurrentHp, battle.Touchable, heroes.Count(static hero => hero.IsFullMp)));
        StepUntil(() => battle.Touchable);
        Assert.Equal(boss.MaxHp, boss.CurrentHp);
        heroes[1].UseSkill(ActiveSkillType.Mana);
        Assert.False(heroes[1].IsFullMp);
        Assert.Empty(Errors);
    }

    /// <summary>Attacks of others may have left him that little. Heroes who are ready at once must not wait for him.</summary>
    [Fact]
    public void A_boss_who_falls_before_the_first_turn_rises_for_it()
    {
        var battle = _battles.Begin("raid", heroLevel: 10);
        var boss = battle.TeamManager.GetUnits(TeamType.Field)[0];
        boss.SetHp(0);
        StepUntil(() => battle.Touchable);
        Assert.Equal(boss.MaxHp, boss.CurrentHp);
    }

    /// <summary>The third floor caves in. Whoever fights on has lost the star for a troop that stands, and heroes who are as free as their cards look.</summary>
    [Fact]
    public void Whom_the_stage_buries_has_fallen()
    {
        const int Silence = 5132, SpareFlame = 5051;
        var battle = _battles.Begin("tower", heroLevel: 100, seed: 3);
        var heroes = battle.TeamManager.GetUnits(TeamType.Card);
        foreach (var hero in heroes)
        {
            hero.ApplyStatusEffect(Silence, [], 3, null, null);
            hero.ApplyStatusEffect(SpareFlame, [0.3f], -1, null, null);
        }

        battle.AllKillUnits(TeamType.Card);
        Assert.All(heroes, hero => Assert.Equal((1, 0, 0), (battle.BattleLog.Get(ExtractType.Total, hero.UId, LogValue.DeadCount), hero.CurrentHp, hero.IngStatusEffects.Count)));
    }

    /// <summary>The floor asks for a win without a loss. Whoever gets up by himself is none, and every move counts anew.</summary>
    [Fact]
    public void A_star_goes_out_with_the_hero_who_stays_on_the_ground()
    {
        const int SpareFlame = 5051;
        var stars = new Stars();
        var battle = new ModeBattles(tables.Manager) { Show = stars }.Begin("tower", heroLevel: 10, seed: 3);
        var hero = battle.TeamManager.GetUnits(TeamType.Card)[0];
        StepUntil(() => battle.Touchable);
        hero.ApplyStatusEffect(SpareFlame, [0.3f], -1, null, null);
        Fall();
        Assert.True(((HeadlessPuzzle)battle.Match3GameSystem).TryMove());
        StepUntil(() => battle.Steps.Count == 1);
        Assert.Equal((false, true, 1), (hero.IsDead, stars.Death.IsOn, stars.Death.Number));
        Fall();
        Assert.Equal((true, false, 0), (hero.IsDead, stars.Death.IsOn, stars.Death.Number));

        void Fall()
        {
            hero.AddHp(-hero.CurrentHp, forceDmg: true, out _, out _);
            hero.Die();
            battle.RunDeadFx();
        }
    }

    /// <summary>The mana of a block arrives when a passive skill has given some, and before that is seen.</summary>
    [Fact]
    public void A_gift_of_mana_is_shown_once()
    {
        var battle = new ModeBattles(tables.Manager) { Show = new ManaBars() }.Begin("campaign", heroLevel: 10);
        var hero = battle.TeamManager.GetUnits(TeamType.Card)[0];
        var gift = new FunctionManaCharge(0.3f);
        gift.Apply(hero);
        hero.UI.SetMp(hero.MpPct);
        battle.StartRoutine(hero.SetFunctionOutput(gift));
        Assert.Equal(hero.MpPct, ((ManaBars.Bar)hero.UI).Mana);
    }

    /// <summary>The seventh floor must be won before a bomb goes off.</summary>
    [Fact]
    public void A_time_limit_begins_anew_when_the_heroes_get_up()
    {
        var clock = new Clock();
        var battle = new ModeBattles(tables.Manager) { Show = clock }.Begin("tower", heroLevel: 1, seed: 7);
        ModeBattles.Play(battle);
        Assert.True(battle.Failed);
        clock.Seconds = 0;
        battle.ContinuePlay(1);
        Step(120);
        Assert.True(clock.Seconds > 0);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Whoever_sleeps_through_the_end_of_a_guild_battle_has_lost_it()
    {
        var (battle, now) = (_battles.Begin("war", heroLevel: 10), DateTime.UnixEpoch);
        battle.Setting = battle.Setting with { Now = () => now };
        Step(600);
        Assert.False(battle.Ended);
        now += TimeSpan.FromMinutes(10);
        Step(600);
        Assert.True(battle.Failed);
    }

    [Fact]
    public void A_clown_that_nobody_stops_curses_a_hero()
    {
        var battle = _battles.Begin("circus", heroLevel: 1);
        ModeBattles.Play(battle);
        Assert.All(_battles.Curses, curse => Assert.Contains(battle.CardHeroes, hero => hero.UnitMetaId == curse.HeroMetaId));
        Assert.NotEmpty(_battles.Curses);

        // The clowns spare whoever may not come back.
        Assert.Equal(CircusIslandInfluencer.MaxCurseStep, battle.Tables.ConstantRepository.GetInt(ConstantKeys.Clown_Curse_Max));
    }

    /// <summary>Heroes of one colour share a blow, each rounded up, so that they seem to have dealt a little more than was taken.</summary>
    [Fact]
    public void The_statistics_of_a_battle_add_up()
    {
        var battle = _battles.Begin("league", heroLevel: 10);
        ModeBattles.Play(battle);
        var report = new BattleReport(battle.BattleLog, ExtractType.Total);
        var own = report.GetOwn(battle.TeamManager.GetUnits(TeamType.Card), helperId: 0);
        long taken = report.GetTeam(battle.TeamManager.GetUnits(TeamType.Field)).Sum(static rival => rival.TakeDamage);
        long dealt = own.Heroes!.Sum(static hero => hero.TotalDamage) + own.Helper!.TotalDamage + own.Field!.DamageToField;
        Assert.InRange(dealt, taken, taken * 1.02);
        Assert.Equal((own.Common!.TotalTurn, 5), (own.Common.SinceTurn, own.Heroes!.Count));
        Assert.True(taken > 0 && own.Common.RemoveBlockCount > 0);
        Assert.All(own.Heroes, static hero => Assert.True(hero.StartHp > hero.EndHp));
    }

    [Theory]
    [InlineData("league")]
    [InlineData("honor")]
    [InlineData("tournament")]
    [InlineData("field")]
    [InlineData("circus")]
    public void A_battle_that_is_played_again_from_its_log_ends_the_same(string mode)
    {
        var (battle, choice) = (_battles.Begin(mode, heroLevel: 10, seed: 7), new Random(3));
        ModeBattles.Play(battle, puzzle => puzzle.TryMove(choice));
        var (moves, end) = (new Queue<InGameStep>(battle.Steps), HowItEnded(battle));
        Trooper.Leave(battle);
        var again = _battles.Begin(mode, heroLevel: 10, seed: 7);
        ModeBattles.Play(again, puzzle =>
        {
            var step = moves.Dequeue();
            if (step.CommandType == InputCommandType.SelectBlock) puzzle.InputProcessor.SelectBlock(step.Value1);
            else puzzle.InputProcessor.ProcessInputSwap(step.Value1, step.Value2);
        });
        Assert.Empty(moves);
        Assert.Equal(end, HowItEnded(again));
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

    private static void StepUntil(Func<bool> isReached)
    {
        const int MaxFrames = 2000;
        for (int i = 0; i < MaxFrames && !isReached(); i++) FrameLoop.Step();
        Assert.True(isReached(), "The battle hangs.");
    }

    private sealed class SlowEntrance : BattleShow
    {
        private const int Frames = 30;

        public IngameStageManager Battle { get; set; } = null!;

        public int Count { get; private set; }

        public int Moves { get; private set; }

        public override IEnumerator IntroduceBoss(AdventBossData next)
        {
            Count++;
            int before = Battle.Steps.Count;
            for (int i = 0; i < Frames; i++) yield return null;
            Moves += Battle.Steps.Count - before;
        }
    }

    private sealed class Stars : BattleShow
    {
        public TowerStar Death { get; private set; }

        public override void ShowStar(int place, TowerStar star)
        {
            if (star.LabelKey == "Tower_Conditions_Victory_Death_Ingame") Death = star;
        }
    }

    private sealed class Clock : BattleShow
    {
        public float Seconds { get; set; }

        public override void ShowLeftTime(float seconds, bool isCounted) => Seconds = seconds;
    }

    private sealed class ManaBars : BattleShow
    {
        public override UIUnitBase CreateView(UnitBase unit) => new GameObject("Bar").Add<Bar>();

        public sealed class Bar : UIUnitBase
        {
            public float Mana { get; private set; }

            public override void SetMp(float pct) => Mana = pct;

            public override void AddMp(float pct) => Mana += pct;
        }
    }

    private static string HowItEnded(IngameStageManager battle) =>
        $"{battle.Ended} {battle.Failed} {battle.BattleLog.GetTurn(ExtractType.Total)}: {string.Join(' ', battle.TeamManager.GetUnits(TeamType.Card).Concat(battle.TeamManager.GetUnits(TeamType.Field)).Select(static unit => unit.CurrentHp))}";
}
