using Game.Data;
using Game.Features.Advent;
using Game.Features.Advent.Shops;
using Game.Features.Decks;
using Game.Services;
using Game.Shell;
using Game.Ui;
using QvApiModels.Advent;
using PageType = Game.Features.Advent.AdventContent.PageType;

namespace Showings.Interface;

/// <summary>All that the parade's street can be, without a server.</summary>
internal static class ParadeExamples
{
    private const int Day = 86_400_000;

    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["ParadeSelect"] = static game => Open(game, PageType.Select, AdventState.Season, static parade => parade.SetSelectData()),
        ["ParadeScouting"] = static game => Open(game, PageType.Prepare, AdventState.Prepare, static parade => parade.SetPrepareData()),
        ["ParadeInTown"] = static game => Open(game, PageType.Lobby, AdventState.Season, static parade => parade.SetLobbyData()),
        ["ParadeOver"] = static game => Open(game, PageType.Reward, AdventState.Reward, static parade => parade.SetRewardLobbyData(
            new AdventEndRankResponse { RankerList = Players(), UserRank = Own(), TotalUser = 1000 })),
        ["ParadeOverUnbeaten"] = static game => Open(game, PageType.Reward, AdventState.Reward, static parade => parade.SetRewardLobbyData(new AdventEndRankResponse())),
        ["ParadeRest"] = static game => Open(game, PageType.Rest, AdventState.Season, static parade => parade.ResetData()),
        ["ParadeWait"] = static game => Open(game, PageType.Wait, AdventState.Season, static parade => parade.ResetData()),
        ["ParadePlans"] = static game => Open(game, PageType.Operation, AdventState.Season, static parade => parade.SetOperationData()),
        ["ParadeFloats"] = static game => March(game, 1),
        ["ParadeFloatsWon"] = static game =>
        {
            March(game, 3, isBack: true);
            ContentBase.OfScene<AdventContent>().StartFieldFx();
        },
        ["ParadeDoor"] = static game => March(game, 3),
        ["ParadeBigTop"] = static game => March(game, 3, isAtLeader: true),
        ["ParadeTroop"] = static game =>
        {
            March(game, 3, isAtLeader: true);
            (game.DataManager.Advent.AttType, game.DataManager.Advent.CurrentStageId) = (AdventDataManager.AttackType.Raid, 12);
            PageExamples.Finish(ContentBase.OfScene<DeckSetupContent>().OnStartContentAsync());
        },
        ["ParadeShop"] = static game => Shop(game, AdventShopContent.AncientCoins),
        ["ParadeShopHero"] = static game => Shop(game, 1),
    };

    internal static List<AdventRankingList> Players() =>
    [
        .. new[] { "Marigold", "MissHattie", "Anvil Andy", "FlukeFan", "NightOwl", "Barley22", "Captain Juno", "Toast", "WoollySocksForever" }.Select(static (name, i) => Player(name, i + 1)),
    ];

    internal static AdventRankingList Own()
    {
        var own = Player("Captain Juno", 184);
        (own.UserId, own.Point) = (7, 8420);
        return own;
    }

    /// <summary>A march on which so many floats are won.</summary>
    internal static void March(GameService game, int won, bool isAtLeader = false, bool isBack = false) => Open(game, PageType.Field, AdventState.Season, parade =>
    {
        var advent = game.DataManager.Advent;
        List<int> floats = [101, 103, 106];
        advent.SetFieldData(121, new SelectOperationResponse
        {
            Field = new AdventField { OperationId = 121, SelectedFieldIds = floats, ClearFieldIds = floats[..won] },
            BossRaid = new AdventBossRaid { BossListId = 12, BossId = 121, Level = 1, CurrentHp = 70, MaxHp = 100 },
        });
        advent.GetSaveData().IsRaidBossAppearFx = isAtLeader;
        if (isBack) (advent.AttType, advent.CurrentStageId) = (AdventDataManager.AttackType.Field, floats[won - 1]);
        parade.SetFieldData();
    });

    private static AdventRankingList Player(string name, int order) => new()
    {
        UserId = 100 + order,
        NickName = name,
        RankingOrder = order,
        Point = 16_240 - (order * 260),
        SeasonPoint = 23_150,
        Level = Math.Max(61 - order, 42),
        ThumbnailMetaId = 1001 + (order % 9),
        FrameMetaId = 1 + (order % 5),
        FlagMetaId = 1 + (order % 4),
        HasGuild = order != 5,
        GuildName = "Lantern Lodge",
        GuildMarkId = 1 + (order % 4),
    };

    private static void Open(GameService game, PageType type, AdventState state, Action<AdventContent> prepare)
    {
        long now = Util.GetCurrentTimeStampMilliseconds();
        var advent = game.DataManager.Advent;
        advent.SetLobbyResponse(new AdventLobbyResponse
        {
            Lobbies = type switch
            {
                PageType.Rest => [],
                PageType.Wait => [Lobby(2, state, now + (2 * Day) + 26_325_000, 7)],
                PageType.Select => [Lobby(1, state, now - Day, 5), Lobby(2, state, now - Day, 12)],
                _ => [Lobby(1, state, now - Day, 5)],
            },
        });
        advent.SetCurrentAdventLobbyToIndex(0);
        advent.GetSaveData().IsPrologueStory = true;
        var parade = ContentBase.OfScene<AdventContent>();
        prepare(parade);
        parade.SetCurPageType(type);
        PageExamples.Finish(parade.OnStartContentAsync());
    }

    private static AdventLobby Lobby(int id, AdventState state, long start, int days) => new()
    {
        Id = id,
        SeasonId = id,
        AdventState = state,
        StartAt = start,
        SeasonStartAt = start,
        EndAt = start + ((long)days * Day),
        SeasonEndAt = start + ((long)days * Day),
        OperationIds = [(id * 100) + 11, (id * 100) + 22, (id * 100) + 34],
        Order = 184,
        TotalUser = 1000,
        First = Player("Marigold", 1),
        ScoutingQuest = new ScoutingQuest { QuestId = (id * 100) + 3, QuestObjectValue = 1, QuestAvailableAt = Util.GetCurrentTimeStampMilliseconds() },
        ClearScoutingQuests = [.. Enumerable.Range(1, 2).Select(day => new ScoutingQuest { QuestId = (id * 100) + day, QuestScore = 1, QuestObjectValue = 1, QuestRewarded = true })],
    };

    private static void Shop(GameService game, int viewId)
    {
        var shop = ContentBase.OfScene<AdventShopContent>();
        shop.OnResAdventShop(new AdventShopResponse
        {
            AncientCoinShopCount = [KeyValuePair.Create(102, 2), KeyValuePair.Create(108, 4)],
            AdventShops = [.. Enumerable.Range(1, 2).Select(static id => new AdventShop { AdventLobbyId = id, EndAt = Util.GetCurrentTimeStampMilliseconds() + (5L * Day), Count = [] })],
        });
        PageExamples.Finish(shop.OnStartContentAsync());
        ((AdventShopPage)game.PageManager.CurrentPage!).SetView(viewId);
    }
}
