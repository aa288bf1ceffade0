using Battle.Tests.Flow;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Battle.Units;
using Game.Services;
using Game.Settings;
using Game.Shell;
using QvApiModels.Hero;
using QvEngine;

namespace Battle.Tests.Soak;

/// <summary>A player with a troop, who fights real battles without gear, skill levels and helper, so that one sees how hard they are.</summary>
/// <param name="isNewcomer">Whether he makes any move that he finds, in place of the best.</param>
internal sealed class Trooper(bool isNewcomer)
{
    private const int MaxFrames = 30_000;
    private const int LevelsPerPromotion = 25;

    /// <summary>Fights a stage of the road as often as there are seeds.</summary>
    /// <returns>The share of battles that he wins, their turns, and the health that his troop keeps in those he wins.</returns>
    public (float Won, float Turns, float Health) Fight(int[] troop, int level, int stageId, int battles) => Fight<CampaignStageManager>(
        troop, level, battles, (battle, heroes) => battle.InitializeNormalStage(stageId, 1, heroes));

    /// <returns>Whether he wins.</returns>
    public bool TryStage(IEnumerable<(int Id, int Level)> troop, int stageId, int seed)
    {
        var battle = Play<CampaignStageManager>(Recruit(troop), seed, (battle, heroes) => battle.InitializeNormalStage(stageId, 1, heroes));
        Leave(battle);
        return !battle.Failed;
    }

    public (float Won, float Turns, float Health) FightFloor(int[] troop, int level, int floorId, int battles) => Fight<ChallengeTowerStageManager>(
        troop, level, battles, (battle, heroes) => battle.Initialize(floorId, heroes));

    private (float Won, float Turns, float Health) Fight<T>(int[] troop, int level, int battles, Action<T, List<HeroInventoryUnitWithCostume>> begin) where T : IngameStageManager, new()
    {
        (int won, float turns, float health) = (0, 0, 0);
        for (int seed = 1; seed <= battles; seed++)
        {
            var battle = Play(Recruit(troop.Select(id => (id, level))), seed, begin);
            turns += battle.BattleLog.GetTurn(ExtractType.Total);
            if (!battle.Failed)
            {
                won++;
                var heroes = battle.TeamManager.GetUnits(TeamType.Card);
                health += (float)heroes.Sum(static hero => hero.CurrentHp) / heroes.Sum(static hero => hero.MaxHp);
            }

            Leave(battle);
        }

        return ((float)won / battles, turns / battles, health / Math.Max(won, 1));
    }

    /// <summary>Plays a battle with heroes as they are, to its end or to that of anybody's patience. <see cref="Leave"/> it then.</summary>
    /// <param name="maxTurns">How many turns a player would have before the battle's clock ends it.</param>
    public T Play<T>(List<HeroInventoryUnitWithCostume> heroes, int seed, Action<T, List<HeroInventoryUnitWithCostume>> begin, int maxTurns = int.MaxValue) where T : IngameStageManager, new()
    {
        var game = GameService.Instance;
        foreach (var hero in heroes) game.DataManager.Hero.SetStat(hero);
        var puzzle = new HeadlessPuzzle();
        var battle = new GameObject("Battle").Add<T>();
        battle.Setting = new BattleSetting(game.MetaTableManager, new EventManager(), puzzle, new BattleShow())
        {
            GetUnitStat = game.DataManager.Hero.GetUnitStat,
            AutoPlay = isNewcomer ? AutoPlayMode.Skill : AutoPlayMode.Full,
            Dice = new Random(seed),
            Seed = (uint)seed,
            IsOffline = true,
        };
        begin(battle, heroes);
        battle.StartBattleProcess();
        var choice = new Random(seed);
        for (int i = 0; i < MaxFrames && !battle.Ended && battle.BattleLog.GetTurn(ExtractType.Total) < maxTurns; i++)
        {
            if (battle.Touchable && puzzle.IsInputOpen) puzzle.TryMove(choice);
            FrameLoop.Step();
        }

        return battle;
    }

    public static void Leave(IngameStageManager battle)
    {
        battle.Clear();
        battle.GameObject.Destroy();
        FrameLoop.Step();
    }

    private static List<HeroInventoryUnitWithCostume> Recruit(IEnumerable<(int Id, int Level)> troop) =>
    [
        .. troop.Select(static (hero, i) => new HeroInventoryUnitWithCostume
        {
            Id = i + 1,
            UnitMetaId = hero.Id,
            Level = hero.Level,
            PromoteCount = hero.Level / LevelsPerPromotion,
            SkillLevels = [1, 1, 1],
            EquipLevels = [0, 0, 0],
        }),
    ];
}
