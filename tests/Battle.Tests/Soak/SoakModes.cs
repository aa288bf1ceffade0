/*
 * Holds the table of battles that a soak can start: a name beside an action that opens one on a
 * given SoakBattle. An action picks rows, levels and heroes through the SoakBattle, then hands it
 * a stage manager's Initialize call as a callback, by Begin, or by BeginRival where the callback
 * receives both troops. Chance comes from the SoakBattle alone, so the order of Pick and Number
 * calls matters: one more draw in between can change which battle a number stands for.
 */
using Game.Battle.Modes;
using Game.Shell;
using QvApiModels.Advent;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.War;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;

namespace Battle.Tests.Soak;

/// <summary>The modes in which battles are soaked. A new one is a line here.</summary>
internal static class SoakModes
{
    private const int TutorialHeroLevel = 3;
    /// <summary>
    /// Bounds the level drawn for "field" alone; "raid" takes its limit from the boss's EndLevel.
    /// </summary>
    private const int RaidLevels = 20;
    /// <summary>
    /// The id just before the first stage, as stages count from 1: the first is 2300101.
    /// </summary>
    private const int FirstIsland = 2300100;
    private const int NextIsland = 100;
    private const int StagesOfIsland = 10;

    public static IReadOnlyList<(string Name, Action<SoakBattle> Begin)> All { get; } =
    [
        ("campaign", Campaign),
        ("tower", static soak =>
        {
            var floor = soak.Pick(Tables.TowerRepository.GetTowerDatas());
            soak.Begin<ChallengeTowerStageManager>($"{floor.StageNum}", battle => battle.Initialize(floor.Id, soak.PickHeroes(floor.RecommendLevel)));
        }),
        ("campaign", Campaign),
        ("island", static soak =>
        {
            // Draws of 3 and 1 make 2300100 + 3 + 100 = 2300203, the third stage of the second
            // island.
            int id = FirstIsland + soak.Number(1, StagesOfIsland) + (soak.Number(0, 1) * NextIsland);
            var stage = Tables.SkyIslandStageCustomRepository.Get(id).Data;
            soak.Begin<SkyIslandStageManager>($"{stage.Id}", battle => battle.Initialize(stage.Id, 1, soak.PickHeroes(stage.WLvMax), []));
        }),
        ("prologue", static soak =>
        {
            var stage = soak.Pick(Tables.TutorialStageRepository.GetValues());
            soak.Begin<CampaignStageManager>($"{stage.Id}", battle => battle.InitializePrologueStage(stage.Id, 1, soak.PickHeroes(TutorialHeroLevel)));
        }),
        ("field", static soak =>
        {
            // Rows without a positive AdventId are dropped before the draw, so none of them can be
            // begun.
            var field = soak.Pick([.. Tables.AdventFieldRepository.GetValues().Where(static row => row.AdventId > 0)]);
            int level = soak.Number(1, RaidLevels);
            soak.Begin<AdventFieldStageManager>($"{field.Id}", battle => battle.Initialize(field.Id, level, 1, soak.Pick(Tables.AdventOperationRepository.GetValues()).Id, soak.PickHeroes(level)));
        }),
        ("advent", static soak =>
        {
            var boss = soak.Pick(Tables.AdventBossRepository.GetValues());
            // Read for level 1 because the raid below is set to Level 1; the two must change
            // together.
            long health = GetMonsterHp(boss.MonsterId, 1);
            // The boss starts with all, half or a third of its health while MaxHp stays whole. The
            // division drops the remainder: 1000 / 3 gives 333.
            var raid = new AdventBossRaid { BossListId = boss.BossGroupId, BossId = boss.Id, Level = 1, CurrentHp = health / soak.Number(1, 3), MaxHp = health };
            soak.Begin<AdventRaidStageManager>($"{boss.Id}", battle => battle.Initialize(raid, 1, soak.Pick(Tables.AdventOperationRepository.GetValues()).Id, soak.PickHeroes(soak.Number(5, 60))));
        }),
        ("raid", static soak =>
        {
            var boss = soak.Pick(Tables.GuildRaidBossRepository.GetValues());
            int level = soak.Number(1, boss.EndLevel);
            int monster = Tables.GuildRaidBossCustomRepository.GetMobId(boss.RaidBossId, 1);
            // The drawn level goes into the health and into both levels of the raid, so that MaxHp
            // fits the monster that is fought.
            long health = GetMonsterHp(monster, level);
            var raid = new Raid { RaidBossId = boss.RaidBossId, MonsterId = monster, RaidBossLevel = level, MonsterLevel = level, CurrentHp = health / soak.Number(1, 3), MaxHp = health };
            soak.Begin<GuildRaidStageManager>($"{boss.RaidBossId}", battle => battle.Initialize(raid, soak.PickHeroes(soak.Number(5, 60))));
        }),
        ("war", static soak =>
        {
            // One level serves both sides. A defender's health is made from it and not from the
            // stat tables: at level 10 he has 3000 at most and starts with 500 to 3000, so never
            // above his maximum or at zero.
            int level = soak.Number(5, 60);
            var defenders = soak.PickHeroes(level).ConvertAll(hero => new WarMemberStateUnit
            {
                UnitMetaId = hero.UnitMetaId, Level = hero.Level, SkillLevels = hero.SkillLevels, EquipLevels = hero.EquipLevels, MaxHp = level * 300, CurrentHp = level * soak.Number(50, 300),
            });
            soak.Begin<GuildWarStageManager>("", battle => battle.Initialize(soak.Pick(Tables.GuildWarRepository.GetValues()), (1, 7), soak.PickHeroes(level), defenders, null));
        }),
        ("duel", static soak => soak.BeginRival<GuildDuelStageManager>((battle, heroes, rivals) => battle.Initialize(soak.Pick(Tables.GuildWarRepository.GetValues()), StatRateType.GuildWar, heroes, rivals, null))),
        ("league", static soak => soak.BeginRival<LeagueWarStageManager>((battle, heroes, rivals) => battle.Initialize(soak.Pick(Tables.LeagueWarRepository.GetValues()), heroes, rivals, null))),
        ("honor", static soak => soak.BeginRival<TopHonorLeagueStageManager>(static (battle, heroes, rivals) => battle.Initialize(heroes, rivals, null))),
        ("tournament", static soak =>
            soak.BeginRival<TopHonorTournamentStageManager>(static (battle, heroes, rivals) => battle.Initialize(new TournamentPrepareRequest(), heroes, rivals, null))),
    ];

    /// <summary>
    /// Asked anew at each use, so that building the list needs no loaded tables; they are read when
    /// an entry runs.
    /// </summary>
    private static Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    private static void Campaign(SoakBattle soak)
    {
        var stage = soak.Pick(Tables.CampaignRepository.GetValues());
        soak.Begin<CampaignStageManager>($"{stage.Chapter}-{stage.Stage}", battle => battle.InitializeNormalStage(stage.Id, 1, soak.PickHeroes(stage.WLvMax)));
    }

    /// <summary>
    /// Goes from the monster's row by its StatId to the stat row, and works out the health at the
    /// given level.
    /// </summary>
    private static long GetMonsterHp(int id, int level) =>
        new Game.Battle.Units.Stat(Tables.UnitStatRepository.GetOrThrow(Tables.MonsterRepository.GetOrThrow(id).StatId), level)[StatType.Hp];
}
