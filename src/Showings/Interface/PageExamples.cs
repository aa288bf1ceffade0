using Game.Features.Bag;
using Game.Features.Chat;
using Game.Features.Decks;
using Game.Features.Expeditions;
using Game.Features.Fates;
using Game.Features.FleaMarkets;
using Game.Features.Helpers;
using Game.Features.Heroes;
using Game.Features.Islands;
using Game.Features.Library;
using Game.Features.Options;
using Game.Features.Players;
using Game.Features.Postbox;
using Game.Features.Rankings;
using Game.Features.Shops;
using Game.Features.Shops.Pass;
using Game.Features.Tavern;
using Game.Features.Tower;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Input;

namespace Showings.Interface;

/// <summary>A way to open each page with what <see cref="ExamplePlayer"/> owns.</summary>
public static partial class PageExamples
{
    public static IReadOnlyDictionary<PageId, Action<GameService>> All { get; } = new Dictionary<PageId, Action<GameService>>(Guilds().Concat(Leagues()))
    {
        [PageId.Inventory] = static _ => Start<InventoryContent>(),
        [PageId.Heroes] = static _ => Start<HeroesContent>(),
        [PageId.InitializationHero] = static _ => Start<InitializationHeroContent>(),
        [PageId.HeroDetail] = static _ => OpenHero(static hero => hero.IsAcquiredHero && hero.EquipListItemDatas[0].PassiveSkillId > 0),
        [PageId.DeckSetup] = static _ => Start<DeckSetupContent>(),
        [PageId.HelperSetup] = static _ =>
        {
            Start<DeckSetupContent>();
            ContentBase.OfScene<DeckSetupContent>().StartHelperSetup();
        },
        [PageId.HelperDetail] = static _ =>
        {
            var heroes = ContentBase.OfScene<HeroesContent>();
            heroes.SetHelperData();
            heroes.ShowHelperDetail(0);
        },
        [PageId.DetailIllust] = static _ =>
        {
            var heroes = ContentBase.OfScene<HeroesContent>();
            heroes.SetHeroData();
            var viewer = ContentBase.OfScene<DetailIllustContent>();
            viewer.SetHeroListItemData(heroes.HeroDatas.ConvertAll(static hero => hero.ListItemData), 1, null);
            viewer.OnStartContent();
        },
        [PageId.Setting] = static _ => ContentBase.OfScene<SettingContent>().OnStartContent(),
        [PageId.UserSetup] = static _ => ContentBase.OfScene<UserSetupContent>().OnStartContent(),
        [PageId.UserMarkInfo] = static _ => ContentBase.OfScene<UserMarkInfoContent>().OnStartContent(),
        [PageId.Tavern] = static _ => ContentBase.OfScene<TavernContent>().OnStartContent(),
        [PageId.TavernSwipe] = static _ => PopupExamples.Call(1),
        [PageId.TavernLegendGacha] = static _ => ContentBase.OfScene<TavernLegendGachaContent>().OnStartContent(),
        [PageId.ChallengeTower] = static _ => ContentBase.OfScene<ChallengeTowerContent>().Open(ExamplePlayer.Tower),
        [PageId.SkyIsland] = static _ => OpenIslands(),
        [PageId.SkyIslandDetail] = static _ => OpenIslands().OnSelectIsland(new SkyIslandListItem.SkyIslandListItemData(SkyIslandContent.SkyIslandOpens[0], 0)),
        [PageId.Expedition] = static _ => ContentBase.OfScene<ExpeditionContent>().OnStartContent(),
        [PageId.ExpeditionDeckSetup] = static game =>
        {
            All![PageId.Expedition](game);
            var party = ContentBase.OfScene<ExpeditionDeckSetupContent>();
            party.SetData(2, ContentBase.OfScene<ExpeditionContent>().ListItemDatas[2].MetaData!, null);
            party.OnStartContent();
            party.OnAutoSelect();
        },
        [PageId.Advent] = ParadeExamples.All["ParadeInTown"],
        [PageId.AdventShop] = ParadeExamples.All["ParadeShopHero"],
        [PageId.Seasonpass] = static _ => ContentBase.OfScene<SeasonPassContent>().OnStartContent(),
        [PageId.Shop] = static _ => ContentBase.OfScene<ShopContent>().OnStartContent(),
        [PageId.FleamarketCollection] = static game =>
        {
            ExamplePlayer.FillMarket(game);
            ContentBase.OfScene<FleaMarketCollectionContent>().OnStartContent();
        },
        [PageId.Fate] = static _ =>
        {
            ExamplePlayer.FillFates();
            ContentBase.OfScene<FateContent>().OnStartContent();
        },
        [PageId.FateDetail] = static _ =>
        {
            ExamplePlayer.FillFates();
            ContentBase.OfScene<FateContent>().OnDetailPage(7);
        },
        [PageId.FateStory] = static game =>
        {
            All![PageId.FateDetail](game);
            ContentBase.OfScene<FateDetailContent>().OnStoryPage();
        },
        [PageId.Ranking] = static _ =>
        {
            var rankings = ContentBase.OfScene<RankingContent>();
            rankings.SetData(ExamplePlayer.Boards());
            rankings.OnStartContent();
        },
        [PageId.RankingList] = static _ => RankingContent.OpenRankingListPage(ExamplePlayer.Boards()[0]),
        [PageId.RankingReward] = static _ =>
        {
            var rewards = ContentBase.OfScene<RankingRewardContent>();
            rewards.Show(ExamplePlayer.Boards()[0].Category);
        },
        [PageId.Community] = static _ =>
        {
            var chat = ContentBase.OfScene<CommunityContent>();
            chat.SetRows(RowExamples.Channels, RowExamples.Talk);
            chat.Open(true);
        },
        [PageId.Inbox] = static _ => ContentBase.OfScene<InboxContent>().OnStartContent(),
        [PageId.Library] = static _ => Start<LibraryContent>(),
        [PageId.StoryReplay] = static _ => Start<StoryReplayContent>(),
        [PageId.FindWay] = static _ => FindWayExamples.Play(12),
    };

    /// <summary>Hears that the page below a popup is there. Whoever times the popup begins then.</summary>
    internal static Action? StandsBelow { get; set; }

    /// <summary>Lets a frame pass while something is read. Whoever times the opening lets it last as long as in the game.</summary>
    internal static Action Wait { get; set; } = FrameLoop.Step;

    /// <summary>Opens a page for something that is shown above it.</summary>
    internal static void OpenBelow(PageId id) => OpenBelow(() => All[id](GameService.Instance));

    internal static void OpenBelow(Action open)
    {
        open();
        StandsBelow?.Invoke();
    }

    /// <summary>Opens the page of the strongest such hero.</summary>
    internal static HeroDetailPage OpenHero(Predicate<HeroListItemLarge.HeroListItemLargeData> isWanted)
    {
        var heroes = ContentBase.OfScene<HeroesContent>();
        heroes.SetHeroData();
        heroes.UpdateHeroSort(0, true);
        Finish(heroes.ShowHeroDetail(heroes.HeroDatas.FindIndex(hero => isWanted(hero.ListItemData))));
        return (HeroDetailPage)GameService.Instance.PageManager.CurrentPage!;
    }

    /// <summary>Returns when the page is there, so that a picture does not come before.</summary>
    internal static void Finish(Task opening)
    {
        while (!opening.IsCompleted) Wait();
    }

    /// <summary>Taps what says a text, as soon as it is there.</summary>
    internal static void Tap(string text)
    {
        Finger.Pass(0.5f);
        var found = ScreenSearch.Find(LocalText.GetString(text), out string problem);
        if (found == null) throw new InvalidOperationException(problem);
        Finger.Tap(found);
    }

    private static SkyIslandContent OpenIslands()
    {
        var islands = ContentBase.OfScene<SkyIslandContent>();
        GameService.Instance.DataManager.SkyIsland.OnStageRes(ExamplePlayer.Islands);
        islands.OpenPage();
        return islands;
    }

    private static void Start<T>() where T : ContentBase, new() => Finish(ContentBase.OfScene<T>().OnStartContentAsync());
}
