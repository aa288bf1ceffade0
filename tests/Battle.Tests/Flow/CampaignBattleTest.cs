using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Modes;
using Game.Battle.Units;
using Game.Services;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Routines;
using QvMetaTable.Tables;

namespace Battle.Tests.Flow;

/// <summary>Whole battles of the road, fought without a picture by the game's own tables.</summary>
public sealed class CampaignBattleTest(PackagedTables tables) : PackageTest, IClassFixture<PackagedTables>
{
    private const int FirstStage = 2000001;

    /// <summary>A turn takes some fifty frames.</summary>
    private const int MaxFrames = 20_000;

    [Theory]
    [InlineData(FirstStage, 1, 5, true)]
    [InlineData(FirstStage + 1, 2, 5, true)]
    [InlineData(FirstStage + 59, 3, 1, false)]
    public void A_battle_runs_from_its_start_to_its_end(int stageId, int waves, int heroLevel, bool isWon)
    {
        var battle = Begin(stageId, heroLevel);
        Play(battle);
        Assert.Equal(isWon, !battle.Failed);
        if (isWon) Assert.Equal(waves, battle.CurrentWave);

        // A skill that ends a wave spares the player the move.
        Assert.InRange(battle.Steps.Count, 1, battle.BattleLog.GetTurn(ExtractType.Total));
    }

    [Fact]
    public void A_lost_battle_goes_on_when_the_heroes_get_up()
    {
        var battle = Begin(FirstStage + 59, heroLevel: 1);
        Play(battle);
        int turns = battle.BattleLog.GetTurn(ExtractType.Total);
        battle.ContinuePlay(1);
        Assert.All(battle.TeamManager.GetUnits(TeamType.Card), static hero => Assert.True(hero.IsFullHp));
        Play(battle);
        Assert.True(battle.Failed);
        Assert.True(battle.BattleLog.GetTurn(ExtractType.Total) > turns + 1);
    }

    /// <summary>A foe who has used a skill in place of a blow strikes a turn later, and the lost turn has no end at which that would have been seen.</summary>
    [Fact]
    public void Whoever_fights_on_sees_when_each_foe_strikes()
    {
        var battle = Begin(FirstStage + 59, heroLevel: 1, new Counters());
        Play(battle);
        var foes = battle.TeamManager.GetAliveUnits(TeamType.Field).ConvertAll(static foe => (FieldUnit)foe);
        foes[0].DelayTurn(1);
        battle.ContinuePlay(1);
        Assert.All(foes, static foe => Assert.Equal(foe.CurrentTurn, ((Counter)foe.UI).Turn));
    }

    /// <summary>Also while the enemies still walk on.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(30)]
    public void Who_gives_up_has_lost_and_nothing_follows(int frames)
    {
        var show = new SlowEntrance();
        var battle = Begin(FirstStage, heroLevel: 5, show);
        Step(frames);
        battle.GiveUp();
        int turns = battle.BattleLog.GetTurn(ExtractType.Total), guides = show.Guides;
        Step(300);
        Assert.Equal((true, true, false, turns), (battle.Ended, battle.Failed, battle.Touchable, battle.BattleLog.GetTurn(ExtractType.Total)));
        Assert.Equal(guides, show.Guides);
        battle.Clear();
        Assert.Empty(Errors);
    }

    private CampaignStageManager Begin(int stageId, int heroLevel, BattleShow? show = null)
    {
        var heroes = MakeHeroes(heroLevel);
        var stats = heroes.ToDictionary(static hero => hero.Id, hero => new Stat(GetStatRow(hero), hero.Level));
        var battle = new GameObject("Battle").Add<CampaignStageManager>();
        battle.Setting = new BattleSetting(tables.Manager, new EventManager(), new HeadlessPuzzle(), show ?? new BattleShow())
        {
            GetUnitStat = (id, type) => stats[id][type],
            Dice = new Random(1),
            Seed = 7,
            IsOffline = true,
        };
        battle.InitializeNormalStage(stageId, 1, heroes);
        battle.StartBattleProcess();
        return battle;
    }

    /// <summary>A simple player uses every skill that is ready, and then makes the first move that he finds.</summary>
    private void Play(CampaignStageManager battle)
    {
        var puzzle = (HeadlessPuzzle)battle.Match3GameSystem;
        for (int frames = 0; frames < MaxFrames && !battle.Ended; frames++)
        {
            if (battle.Touchable && puzzle.IsInputOpen)
            {
                foreach (var hero in battle.TeamManager.GetAliveUnits(TeamType.Card)) hero.UseSkill(ActiveSkillType.Mana);
                if (battle.Touchable) Assert.True(puzzle.TryMove());
            }

            FrameLoop.Step();
        }

        Assert.Empty(Errors);
        Assert.True(battle.Ended, "The battle hangs.");
    }

    private UnitStatData GetStatRow(HeroInventoryUnitWithCostume hero) =>
        tables.Manager.UnitStatRepository.GetOrThrow(tables.Manager.UnitRepository.GetOrThrow(hero.UnitMetaId).StatId);

    private List<HeroInventoryUnitWithCostume> MakeHeroes(int level) =>
    [
        .. tables.Manager.UnitRepository.GetValues().GroupBy(static hero => hero.ColorType).Take(5).Select((heroes, i) =>
            new HeroInventoryUnitWithCostume { Id = i + 1, UnitMetaId = heroes.First().Id, Level = level, SkillLevels = [1, 1, 1] }),
    ];

    private sealed class SlowEntrance : BattleShow
    {
        /// <summary>How often the guide of the stage had its moment.</summary>
        public int Guides { get; private set; }

        public override IEnumerator Spawn(IReadOnlyList<UnitBase> enemies)
        {
            yield return Wait.Frames(10);
        }

        public override IEnumerator ShowImageGuideIfNeeded(string? key)
        {
            Guides++;
            yield break;
        }
    }

    private sealed class Counters : BattleShow
    {
        public override UIUnitBase CreateView(UnitBase unit) => new GameObject("Unit").Add<Counter>();
    }

    private sealed class Counter : UIUnitBase
    {
        public int Turn { get; private set; }

        public override void SetLeftTurn(int turn) => Turn = turn;
    }
}
