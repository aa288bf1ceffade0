/*
 * Fills the game's data managers with a deck, a stage or boss and a game mode, so that a battle
 * against monsters can start without a server. Enter comes first: it gives the hero manager its
 * troop, then calls one Prepare method, by way of the Modes table or straight for a named stage,
 * and afterwards opens the battle scene. Slots reads the troop's ids back from the hero manager,
 * so a deck made before the troop is set would not hold it. GetMonsterHp works out the health of
 * the advent and raid bosses.
 */
using Game.Data;
using Game.Shell;
using QvApiModels.Advent;
using QvApiModels.Guild.Raid;
using QvApiModels.Hero;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Campaign = QvApiModels.Campaign;
using ChallengeTower = QvApiModels.ChallengeTower;
using SkyIsland = QvApiModels.SkyIsland;

namespace Showings;

/// <content>Battles against monsters.</content>
internal static partial class BattleStage
{
    private const int FirstStage = 2000001;
    private const int FirstFloor = 2100001;
    private const int BossFloor = 2100020;
    private const int FirstStory = 2210000;
    private const int StoryHero = 1000;
    private const int FieldId = 101;
    private const int OperationId = 111;
    private const int AdventBossId = 111;
    private const int RaidBossId = 11;
    /// <summary>
    /// Sets the boss's health as well as both levels in the raid response, so that they stay in
    /// step.
    /// </summary>
    private const int RaidLevel = 3;

    /// <summary>
    /// Tests the shape alone: "4-20" passes, while "tower" has one part and "4-20-1" three. Whether
    /// the stage exists is left to FindStage, which throws if not.
    /// </summary>
    private static bool IsStage(string name) => name.Split('-') is [var chapter, var stage] && int.TryParse(chapter, out _) && int.TryParse(stage, out _);

    /// <summary>
    /// Compares the name as text and not as numbers, so "04-20" passes IsStage but does not match a
    /// stage written "4-20".
    /// </summary>
    private static CampaignData FindStage(GameService game, string name) =>
        game.MetaTableManager.CampaignRepository.GetValues().FirstOrDefault(stage => stage.StageNum == name) ?? throw new KeyNotFoundException($"The road has no stage {name}.");

    /// <summary>
    /// Takes the game alone, so that the Modes table can hold it as an action; the stage is then
    /// always FirstStage.
    /// </summary>
    private static void PrepareCampaign(GameService game) => PrepareCampaign(game, game.MetaTableManager.CampaignRepository.GetOrThrow(FirstStage));

    private static void PrepareCampaign(GameService game, CampaignData stage)
    {
        game.DataManager.Campaign.CurrentDeck = new Campaign.DeckUpdateRequest { Deck = new Campaign.Deck { HeroIds = Slots(game) } };
        game.DataManager.Campaign.CampaignData = stage;
        game.DataManager.GameMode.SetGameMode(GameMode.Campaign);
    }

    /// <summary>In the first story one hero fights alone.</summary>
    private static void PreparePrologue(GameService game)
    {
        var story = game.DataManager.PrologueBattle;
        story.StageData = game.MetaTableManager.TutorialStageRepository.Get(FirstStory);
        // The hero is handed over directly and not through a deck of ids, so the troop that Enter
        // made is not put into this battle.
        story.Heros = [new HeroInventoryUnitWithCostume { Id = 1, UnitMetaId = StoryHero, Level = 1, SkillLevels = [1, 1, 1], EquipLevels = [0, 0, 0] }];
        game.DataManager.GameMode.SetGameMode(GameMode.Prologue);
    }

    private static void PrepareTower(GameService game, int floorId)
    {
        game.DataManager.ChallengeTower.CurrentDeck = new ChallengeTower.DeckUpdateRequest { Deck = new ChallengeTower.Deck { HeroIds = Slots(game) } };
        game.DataManager.ChallengeTower.SetTowerDataToPlay(floorId);
        game.DataManager.GameMode.SetGameMode(GameMode.Challenge_Tower);
    }

    private static void PrepareAdventField(GameService game)
    {
        PrepareAdvent(game, AdventDataManager.AttackType.Field);
        // Setting this after the game mode does no harm, because Enter opens the scene only when
        // the whole preparation has returned.
        game.DataManager.Advent.CurrentStageId = FieldId;
    }

    private static void PrepareAdventRaid(GameService game) => PrepareAdvent(game, AdventDataManager.AttackType.Raid);

    private static void PrepareAdvent(GameService game, AdventDataManager.AttackType attack)
    {
        var advent = game.DataManager.Advent;
        // The list has a single lobby, which is why index 0 is chosen next. The largest possible
        // end time keeps it from running out.
        advent.SetLobbyResponse(new AdventLobbyResponse { Lobbies = [new AdventLobby { Id = 1, SelectOperationId = OperationId, EndAt = long.MaxValue }] });
        advent.SetCurrentAdventLobbyToIndex(0);
        var boss = game.MetaTableManager.AdventBossRepository.GetOrThrow(AdventBossId);
        // Worked out for level 1, the same level that the raid below states; used for both current
        // and greatest health, it lets the boss start unhurt.
        long health = GetMonsterHp(game, boss.MonsterId, level: 1);
        advent.SetFieldData(new AdventFieldResponse
        {
            Field = new AdventField { OperationId = OperationId },
            BossRaid = new AdventBossRaid { BossListId = boss.BossGroupId, BossId = boss.Id, Level = 1, CurrentHp = health, MaxHp = health },
        });
        advent.AttType = attack;
        advent.CurrentDeck = new AdventDeck(new Deck { HeroIds = Slots(game) }, []);
        game.DataManager.GameMode.SetGameMode(GameMode.Advent);
    }

    private static void PrepareIsland(GameService game, int stageId)
    {
        game.DataManager.SkyIsland.CurrentDeck = new SkyIsland.DeckUpdateRequest { Deck = new SkyIsland.Deck { HeroIds = Slots(game) } };
        game.DataManager.SkyIsland.SetSkyIslandStageData(game.MetaTableManager.SkyIslandStageCustomRepository.Get(stageId).Data);
        game.DataManager.GameMode.SetGameMode(GameMode.Sky_Island);
    }

    private static void PrepareGuildRaid(GameService game)
    {
        int monster = game.MetaTableManager.GuildRaidBossCustomRepository.GetMobId(RaidBossId, 1);
        long health = GetMonsterHp(game, monster, RaidLevel);
        // The boss starts with two thirds of its health. Multiplying before dividing loses less in
        // whole numbers: 1001 gives 667, but dividing first would give 666.
        game.DataManager.Guild.SetRaidResponse(new RaidResponse
        {
            Raid = new Raid
            {
                RaidBossId = RaidBossId,
                MonsterId = monster,
                RaidBossLevel = RaidLevel,
                MonsterLevel = RaidLevel,
                CurrentHp = health * 2 / 3,
                MaxHp = health,
            },
        });
        game.DataManager.Guild.RaidCurrentDeck = new DeckUpdateRequest { Deck = new QvApiModels.Guild.Deck { HeroIds = Slots(game) } };
        game.DataManager.GameMode.SetGameMode(GameMode.GuildRaid);
    }
}
