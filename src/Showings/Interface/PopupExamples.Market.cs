/*
 * Sets up the flea market in chosen states and opens its lane, till, rush hour, stall and customer
 * views. Lanes holds named variants, while Market maps popup ids; both draw on the same three
 * helpers. OpenLane and OpenRush fill the player's market before showing it, and Book opens the
 * collection page or reuses the one that is up. The entries are delegates, so the game's services
 * are first touched when one is invoked.
 */
using Game.Features.FleaMarkets;
using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.FleaMarket;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Showings.Interface;

/// <content>The flea market: the lane, its till and its rush hour, and all about stalls and customers.</content>
public static partial class PopupExamples
{
    /// <summary>The lane before the road: on a good day, when all is sold, and before the first stall.</summary>
    public static IReadOnlyDictionary<string, Action<GameService>> Lanes { get; } = new Dictionary<string, Action<GameService>>
    {
        ["Market"] = static _ => OpenLane(330),
        ["MarketClosed"] = static _ => OpenLane(600),
        ["MarketEmpty"] = static _ => OpenLane(0),
        ["MarketCustomers"] = static _ => Book(FleaMarketCollectionContent.TabViewType.Customer),
        ["RushHourPrice"] = static _ => OpenRush(1),
        ["RushHourOver"] = static _ => OpenRush(4),
        ["StallOwned"] = static _ => Book().OnStallInfoPopup(Book().StallList[1]),
    };

    /// <summary>
    /// Looked up at each use, not kept in a field, so the tables need to be loaded only by the time
    /// a popup is opened.
    /// </summary>
    private static FleaMarketCommissionData Favour => GameService.Instance.MetaTableManager.FleaMarketCommissionRepository.GetValues()[0];

    private static Dictionary<PopupId, Action<PopupManager>> Market() => new()
    {
        [PopupId.FleamarketReward] = static _ =>
        {
            ExamplePlayer.FillMarket(GameService.Instance, 600);
            ContentBase.OfScene<FleaMarketContent>().ShowTill();
        },
        [PopupId.FleamarketFastAutoReward] = static _ => OpenRush(0),
        [PopupId.FleamarketStallInfo] = static _ => Book().OnStallInfoPopup(Book().StallList[2]),
        [PopupId.FleamarketStallAcquire] = static popups =>
        {
            // Called only to have the collection page lying below; the returned content isn't
            // needed.
            Book();
            popups.OpenPopup(PopupId.FleamarketStallAcquire, static popup => ((FleaMarketStallAcquirePopup)popup).SetData("item_data_StrName_9200703", "stall_flower"));
        },
        [PopupId.FleamarketCommissionInfo] = static _ => FleaMarketCollectionContent.OnCommissionInfo(Favour),
        [PopupId.FleamarketCommissionResult] = static popups =>
            popups.OpenPopup(PopupId.FleamarketCommissionResult, static popup => ((FleaMarketCommissionResultPopup)popup).SetData(Favour)),
        [PopupId.FleamarketCustomerInfo] = static _ => Book().OnCustomerInfoPopup(GameService.Instance.MetaTableManager.FleaMarketCustomerRepository.GetValues()[1]),
    };

    /// <summary>
    /// Needs a current scene with a page view, since the lane is created beneath that view's
    /// object.
    /// </summary>
    private static void OpenLane(int minutes)
    {
        var game = GameService.Instance;
        ExamplePlayer.FillMarket(game, minutes);
        var market = ContentBase.OfScene<FleaMarketContent>();
        var view = LayoutLibrary.Load("Showings/Interface/Lane").Create(game.SceneController.GetCurScene()!.GetPageView()!.GameObject).GetInChildren<FleaMarketView>()!;
        // The content gets its view before the view opens, so the two are already joined when
        // opening begins.
        market.SetView(view);
        view.Open();
    }

    /// <summary>
    /// The count is the number of collections already used today, from 0 for a fresh day to 4 in
    /// the example where the rush hour is over.
    /// </summary>
    private static void OpenRush(int usedToday)
    {
        ExamplePlayer.FillMarket(GameService.Instance);
        var rush = ContentBase.OfScene<FleaMarketFastAutoRewardContent>();
        // The reset lies 26,400,000 milliseconds ahead, that is 7 hours and 20 minutes from the
        // moment of opening.
        rush.SetData(new GetFastAutoCollectResponse { TodayFastAutoRewardCount = usedToday, FastAutoRewardResetAt = Util.GetCurrentTimeStampMilliseconds() + 26_400_000 });
        rush.OnStartContent();
    }

    /// <summary>
    /// The tab counts only when the page has to be opened. If it is already up, the content comes
    /// back as it is, which lets an entry call Book twice in one line, once for the content and
    /// once for its list.
    /// </summary>
    private static FleaMarketCollectionContent Book(FleaMarketCollectionContent.TabViewType tab = FleaMarketCollectionContent.TabViewType.Stall)
    {
        var book = ContentBase.OfScene<FleaMarketCollectionContent>();
        if (GameService.Instance.PageManager.CurrentPage is FleaMarketCollectionPage { IsOpened: true }) return book;
        // Set before the page opens, so that it comes up on the wanted tab.
        book.CurTabViewType = tab;
        PageExamples.OpenBelow(PageId.FleamarketCollection);
        return book;
    }
}
