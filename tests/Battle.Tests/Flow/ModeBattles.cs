using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvApiModels.Advent;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.War;
using QvApiModels.Hero;
using QvApiModels.League.TopHonor;
using QvApiModels.SkyIsland;
using QvEngine;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Battle.Tests.Flow;

/// <summary>A battle of each mode by the game's own tables, without a picture and without a server.</summary>
internal sealed class ModeBattles(MetaTableManager tables)
{
    private const int FieldId = 101;
    private const int OperationId = 111;
    private const int AdventBossId = 111;
    private const int RaidBossId = 11;

    public static IReadOnlyList<string> All { get; } =
        ["campaign", "tower", "field", "advent", "raid", "war", "duel", "league", "island", "circus", "honor", "tournament"];

    public BattleShow Show { get; init; } = new();

    /// <summary>What the clowns' island has done to the heroes.</summary>
    public List<CursedHero> Curses { get; } = [];

    /// <param name="heroLevel">Both troops have it where two fight.</param>
    public IngameStageManager Begin(string mode, int heroLevel, int seed = 1)
    {
        var heroes = MakeHeroes(heroLevel, skip: 0);
        var rivals = MakeHeroes(heroLevel, skip: 1);
        switch (mode)
        {
            case "campaign":
                return Start(Make<CampaignStageManager>(heroes, seed), battle => battle.InitializeNormalStage(2000002, 1, heroes));
            case "tower":
                return Start(Make<ChallengeTowerStageManager>(heroes, seed), battle => battle.Initialize(2100000 + seed, heroes));
            case "field":
                return Start(Make<AdventFieldStageManager>(heroes, seed), battle => battle.Initialize(FieldId, 1, 1, OperationId, heroes));
            case "advent":
                var boss = tables.AdventBossRepository.GetOrThrow(AdventBossId);
                long bossHp = GetMonsterHp(boss.MonsterId);
                var attack = new AdventBossRaid { BossListId = boss.BossGroupId, BossId = boss.Id, Level = 1, CurrentHp = bossHp, MaxHp = bossHp };
                return Start(Make<AdventRaidStageManager>(heroes, seed), battle => battle.Initialize(attack, 1, OperationId, heroes));
            case "raid":
                int monster = tables.GuildRaidBossCustomRepository.GetMobId(RaidBossId, 1);
                long raidHp = GetMonsterHp(monster);
                var raid = new Raid { RaidBossId = RaidBossId, MonsterId = monster, RaidBossLevel = 1, MonsterLevel = 1, CurrentHp = raidHp, MaxHp = raidHp };
                return Start(Make<GuildRaidStageManager>(heroes, seed), battle => battle.Initialize(raid, heroes));
            case "war":
                var defenders = rivals.ConvertAll(hero => new WarMemberStateUnit
                {
                    UnitMetaId = hero.UnitMetaId,
                    Level = hero.Level,
                    SkillLevels = hero.SkillLevels,
                    EquipLevels = hero.EquipLevels,
                    MaxHp = 1000,
                    CurrentHp = 400,
                });
                return Start(Make<GuildWarStageManager>(heroes, seed), battle => battle.Initialize(tables.GuildWarRepository.Get(100), (1, 7), heroes, defenders, null));
            case "duel":
                return Start(Make<GuildDuelStageManager>(heroes, seed), battle => battle.Initialize(tables.GuildWarRepository.Get(1), StatRateType.GuildWar, heroes, rivals, null));
            case "league":
                return Start(Make<LeagueWarStageManager>(heroes, seed), battle => battle.Initialize(tables.LeagueWarRepository.GetValues()[0], heroes, rivals, null));
            case "island":
                return Start(Make<SkyIslandStageManager>(heroes, seed), battle => battle.Initialize(2300101, 1, heroes, []));
            case "circus":
                return Start(Make<SkyIslandStageManager>(heroes, seed), battle => battle.Initialize(2300201, 1, heroes, Curses));
            case "honor":
                return Start(Make<TopHonorLeagueStageManager>(heroes, seed), battle => battle.Initialize(heroes, rivals, null));
            case "tournament":
                return Start(Make<TopHonorTournamentStageManager>(heroes, seed), battle => battle.Initialize(new TournamentPrepareRequest(), heroes, rivals, null));
            default:
                throw new ArgumentOutOfRangeException(nameof(mode), mode, null);
        }
    }

    /// <summary>A simple player uses every skill that is ready, and then makes the first move that he finds.</summary>
    /// <param name="move">Moves in another way.</param>
    /// <returns>Whether the battle has ended.</returns>
    public static bool Play(IngameStageManager battle, Action<HeadlessPuzzle>? move = null, int maxFrames = 40_000)
    {
        var puzzle = (HeadlessPuzzle)battle.Match3GameSystem;
        for (int frames = 0; frames < maxFrames && !battle.Ended; frames++)
        {
            if (battle.Touchable && puzzle.IsInputOpen)
            {
                foreach (var hero in battle.TeamManager.GetAliveUnits(TeamType.Card)) hero.UseSkill(ActiveSkillType.Mana);
                if (battle.Touchable && move != null) move(puzzle);
                else if (battle.Touchable) puzzle.TryMove();
            }

            FrameLoop.Step();
        }

        return battle.Ended;
    }

    private static T Start<T>(T battle, Action<T> initialize) where T : IngameStageManager
    {
        initialize(battle);
        battle.StartBattleProcess();
        return battle;
    }

    private T Make<T>(List<HeroInventoryUnitWithCostume> heroes, int seed) where T : IngameStageManager, new()
    {
        var stats = heroes.ToDictionary(static hero => hero.Id, hero => new Stat(GetStatRow(hero), hero.Level));
        var battle = new GameObject("Battle").Add<T>();
        battle.Setting = new BattleSetting(tables, new EventManager(), new HeadlessPuzzle(), Show)
        {
            GetUnitStat = (id, type) => stats[id][type],
            Dice = new Random(seed),
            Seed = (uint)seed,
            IsOffline = true,
        };
        return battle;
    }

    private long GetMonsterHp(int id) => new Stat(tables.UnitStatRepository.GetOrThrow(tables.MonsterRepository.GetOrThrow(id).StatId), 1)[StatType.Hp];

    private UnitStatData GetStatRow(HeroInventoryUnitWithCostume hero) =>
        tables.UnitStatRepository.GetOrThrow(tables.UnitRepository.GetOrThrow(hero.UnitMetaId).StatId);

    /// <summary>One hero of each colour.</summary>
    private List<HeroInventoryUnitWithCostume> MakeHeroes(int level, int skip) =>
    [
        .. tables.UnitRepository.GetValues().GroupBy(static hero => hero.ColorType).Take(5).Select((heroes, i) => new HeroInventoryUnitWithCostume
        {
            Id = i + 1, UnitMetaId = heroes.ElementAt(skip).Id, Level = level, SkillLevels = [1, 1, 1], EquipLevels = [0, 0, 0],
        }),
    ];
}
