using Game.Data;
using Game.Features.Shops.Packages;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using LocalServer.Inventory;
using QvApiModels.Inventory.Private;
using QvEngine.Input;
using QvEngine.Platform;
using QvEngine.Widgets;
using static Tests.Shared.Play.Player;

namespace Play.Tests.Data;

/// <summary>The package shop with the store's stand-in and a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class PackageShopTest : IDisposable
{
    private const int Satchel = 1001, DailyFree = 1023, DailySnack = 1024, DiamondPost = 1014, Diamonds = 1045, Pass = 1030, Apprentice = 1010;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_kind_of_package_is_bought_once_for_the_price_on_its_key()
    {
        var (popups, shop) = Open(DailySnack);
        Assert.Equal("daily", shop.CurrentShelf?.Name);
        long dia = SignedInGame.Data.Inventory.Dia;
        Buy(shop, popups, DailySnack);
        Assert.Equal(dia - 50, SignedInGame.Data.Inventory.Dia);
        Buy(shop, popups, DailyFree);
        Assert.Equal(dia - 40, SignedInGame.Data.Inventory.Dia);

        // Whoever shows air tickets hears how many the pass adds.
        string tickets = "";
        SignedInGame.Data.Ap.ApCountChanged += () => tickets = SignedInGame.Data.Ap.GetApItem(ApDataManager.AirTicketId)!.GetApCountString();

        // For money, with the store's own question in between. Bought and free diamonds are one purse.
        foreach (var (package, gain) in new[] { (Diamonds, 100), (Satchel, 300), (DiamondPost, 500), (Pass, 0) })
        {
            dia = SignedInGame.Data.Inventory.Dia;
            Buy(shop, popups, package, "StoreYes");
            Assert.True(SignedInGame.Data.Inventory.Dia >= dia + gain, $"{package} brought {SignedInGame.Data.Inventory.Dia - dia}");
            Assert.Equal(package == Diamonds, PackageshopMainContent.CanBuyItem(Row(package)));
        }

        _game.Until(static () => SignedInGame.Data.Packageshop.CanReceiveExpireItem(DiamondPost));
        Assert.True(SignedInGame.Data.Mission.IsSeasonPassActive());
        _game.Until(() => tickets == "7/7");
    }

    [Fact]
    public void Nothing_is_new_to_whoever_looks_in_for_the_first_time()
    {
        Open(DailySnack);
        Assert.False(SignedInGame.Data.Packageshop.HaveNewItem());
    }

    [Fact]
    public void What_comes_daily_says_on_its_last_day_that_this_was_all()
    {
        var (popups, shop) = Open(DiamondPost);
        Buy(shop, popups, DiamondPost, "StoreYes");
        _game.Until(static () => SignedInGame.Data.Packageshop.GetExpireItem(DiamondPost) != null);
        long end = SignedInGame.Data.Packageshop.GetExpireItem(DiamondPost)!.ExpiryAt;
        _game.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(end) - _game.Clock.GetUtcNow() - TimeSpan.FromHours(1);
        var opening = shop.OpenAsync(DiamondPost);
        _game.Until(() => opening.IsCompleted);
        shop.ReqPeriodReceive(DiamondPost);
        _game.Until(static () => Texts().Contains(LocalText.GetString("Package_MonthlyDia_RewardDone_Expire")));
    }

    [Fact]
    public void Who_thinks_better_of_it_pays_nothing_and_what_was_paid_but_not_delivered_comes_when_the_shop_opens_again()
    {
        var (popups, shop) = Open(0);
        long dia = SignedInGame.Data.Inventory.Dia;
        var buying = shop.ReqBuyItem(Satchel, null, null);
        _game.Tap("StoreNo");
        _game.Until(() => buying.IsCompleted);
        Assert.Equal((dia, true), (SignedInGame.Data.Inventory.Dia, PackageshopMainContent.CanBuyItem(Row(Satchel))));
        popups.CloseAll();

        // The game ends between the payment and its report.
        Assert.True(_game.Get(() => GameService.Instance.NetworkHandler.PackageShop.PurchaseValidateV2Async(Satchel, QvApiModels.Store.StoreType.Android, "package_1001", null))!.Validate);
        bool isPaid = false;
        GameService.Instance.PlatformService.Purchase("package_1001", (result, _, _) => isPaid = result == 1);
        _game.Tap("StoreYes");
        _game.Until(() => isPaid);
        Assert.Equal(dia, SignedInGame.Data.Inventory.Dia);

        // However often it is looked for, it comes once.
        OpenAgain(shop);
        shop.RetryUnfinishedPurchase();
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonMessageConfirm));
        popups.CloseAll();
        OpenAgain(shop);
        for (int i = 0; i < 60; i++) QvEngine.FrameLoop.Step();
        Assert.Equal((dia + 300, false), (SignedInGame.Data.Inventory.Dia, PackageshopMainContent.CanBuyItem(Row(Satchel))));
    }

    [Fact]
    public void Of_several_offers_one_comes_by_itself_and_only_once()
    {
        _game.Arrange(static player =>
        {
            player.Grant(TransactionReason.Test, Goods.Hero(1001));
            player.Grant(TransactionReason.Test, Goods.UserExp(1_000_000));
        });
        PackageshopDataManager.SaveTimeDealPopupShownList([]);
        var (popups, shop) = Open(0);
        Assert.Equal([1010, 1011, 1012], SignedInGame.Data.Packageshop.GetTimeDealListToShow().Where(static offer => !offer.IsShown).Select(static offer => offer.Id).Order());
        popups.CloseAll();
        var offering = shop.OpenTimeDealTriggerdPopups();
        _game.Until(() => popups.GetTopPopup() is PackageshopTriggerPopup { IsOpened: true });
        popups.GetTopPopup()!.Close();
        _game.Until(() => offering.IsCompleted);
        offering = shop.OpenTimeDealTriggerdPopups();
        _game.Until(() => offering.IsCompleted);
        Assert.Null(popups.GetTopPopup());
    }

    [Fact]
    public void No_offer_lies_over_the_page_to_which_the_player_is_on_the_way()
    {
        _game.Arrange(static player => player.Grant(TransactionReason.Test, Goods.UserExp(1_000_000)));
        _game.ArriveInLobby();
        var popups = GameService.Instance.PopupManager;
        _game.Until(() =>
        {
            if (popups.GetTopPopup() is PackageshopTriggerPopup { IsOpened: true }) return true;
            CloseWhatCame();
            return false;
        });
        popups.CloseAll();
        var lobby = GameService.Instance.SceneController.LobbyScene!;
        _game.Until(() => !lobby.IsShowingTriggerPopup);

        // The next one is due while the answer to a tap takes its time.
        var offers = SignedInGame.Data.Packageshop.GetTimeDealListToShow();
        foreach (var offer in offers) offer.IsShown = false;
        PackageshopDataManager.SaveTimeDealPopupShownList(offers);
        var answer = new TaskCompletionSource();
        var entering = lobby.Enter(async () =>
        {
            await answer.Task;
            GameService.Instance.PageManager.OpenPage(Game.Ui.Pages.PageId.Shop);
        });
        var offering = ContentBase.OfScene<PackageshopMainContent>().OpenTimeDealTriggerdPopups();
        var pictures = SignedInGame.Data.Packageshop.ReadPictures(offers.ConvertAll(static offer => PackageshopTriggerPopup.PictureOf(Row(offer.Id))));
        _game.Until(() => pictures.IsCompleted);
        for (int i = 0; i < 60; i++) QvEngine.FrameLoop.Step();
        Assert.Null(popups.GetTopPopup());
        answer.SetResult();
        _game.Until(() => entering.IsCompleted && offering.IsCompleted);
        Assert.Null(popups.GetTopPopup());
        Assert.Contains(SignedInGame.Data.Packageshop.GetTimeDealListToShow(), static offer => !offer.IsShown);
    }

    [Fact]
    public void An_offer_that_was_bought_from_its_own_list_is_gone_and_one_that_found_the_player_elsewhere_comes_again()
    {
        _game.Arrange(static player => player.Grant(TransactionReason.Test, Goods.UserExp(1_000_000)));
        PackageshopDataManager.SaveTimeDealPopupShownList([]);
        var (popups, shop) = Open(0);
        popups.CloseAll();
        var pages = GameService.Instance.PageManager;
        pages.OpenPage(Game.Ui.Pages.PageId.Shop);
        var offering = shop.OpenTimeDealTriggerdPopups();
        _game.Until(() => offering.IsCompleted);
        Assert.Contains(SignedInGame.Data.Packageshop.GetTimeDealListToShow(), static offer => !offer.IsShown);
        pages.CurrentPage!.Close();

        shop.OpenPopup_TriggigeredTimeDeal(Row(Apprentice));
        _game.Tap("_goDetail");
        _game.Tap("BuyPackage");
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonMessageConfirm));
        _game.Until(() =>
        {
            if (popups.GetTopPopup() is { IsOpened: true } thanks) thanks.OnClick_Escape();
            return popups.GetTopPopup() == null;
        });
        Assert.False(PackageshopMainContent.CanBuyItem(Row(Apprentice)));
    }

    /// <summary>It costs diamonds without a question, and its key comes up where the way to the next battle was.</summary>
    [Fact]
    public void An_offer_is_bought_by_a_finger_that_has_rested_and_not_by_one_that_taps_on()
    {
        _game.Arrange(static player => player.Grant(TransactionReason.Test, Goods.UserExp(1_000_000)));
        var (popups, shop) = Open(0);
        popups.CloseAll();
        shop.OpenPopup_TriggigeredTimeDeal(Row(Apprentice));
        for (int frame = 0; frame < 200; frame++)
        {
            if (frame % 45 == 20) _game.Tap(ScreenSearch.Find("BuyOffer", out _)!.Get<Button>()!);
            QvEngine.FrameLoop.Step();
        }

        // What is asked for now is answered after what was asked for before.
        _game.Ask(SignedInGame.Data.Ap.RequestInventoryAp);
        Assert.True(popups.GetTopPopup() is PackageshopTriggerPopup && PackageshopMainContent.CanBuyItem(Row(Apprentice)));
        _game.Tap("BuyOffer");
        _game.Until(static () => !PackageshopMainContent.CanBuyItem(Row(Apprentice)));
    }

    [Fact]
    public void What_is_sold_once_a_day_comes_back_at_midnight_and_a_short_offer_goes_while_one_looks()
    {
        _game.Arrange(static player => player.Grant(TransactionReason.Test, Goods.UserExp(1_000_000)));
        var (popups, shop) = Open(Apprentice);
        Buy(shop, popups, DailyFree);
        Assert.Equal((false, true), (PackageshopMainContent.CanBuyItem(Row(DailyFree)), PackageshopMainContent.CanBuyItem(Row(Apprentice))));

        // On the next visit it is gone until then.
        popups.CloseAll();
        OpenAgain(shop);
        Assert.DoesNotContain(shop.Shelves, static shelf => shelf.Packages.Contains(Row(DailyFree)));
        _game.Clock.Pass(TimeSpan.FromDays(3));
        Util.SetTimeGap(_game.Clock.GetUtcNow().UtcDateTime);
        _game.Until(static () => PackageshopMainContent.CanBuyItem(Row(DailyFree)));
        Assert.False(PackageshopMainContent.CanBuyItem(Row(Apprentice)));

        // Its card has gone with it.
        _game.Until(() => !shop.Shelves.Exists(static shelf => shelf.Packages.Contains(Row(Apprentice))));
        Assert.Contains(shop.Shelves, static shelf => shelf.Packages.Contains(Row(DailyFree)));
        _game.Until(() => ScreenSearch.Find(shop.CurrentShelf!.Packages[0].StrLabelTitle is { } title ? LocalText.GetString(title) : "", out _) != null);
    }

    [Fact]
    public void The_list_of_an_offer_says_when_it_is_over()
    {
        _game.Arrange(static player => player.Grant(TransactionReason.Test, Goods.UserExp(1_000_000)));
        var (_, shop) = Open(Apprentice);
        shop.OpenPopup_ProductList(Row(Apprentice), null);
        _game.Until(static () => ScreenSearch.Find("BuyPackage", out _) != null);
        _game.Clock.Pass(TimeSpan.FromDays(2));
        Util.SetTimeGap(_game.Clock.GetUtcNow().UtcDateTime);
        _game.Until(static () => ScreenSearch.Find("BuyPackage", out _) == null && ScreenSearch.Find("_goEnded", out _) != null);
    }

    [Fact]
    public void Shortly_before_the_season_ends_its_pass_is_not_sold_without_a_word_and_then_no_more()
    {
        var now = _game.Clock.GetUtcNow();
        // On a month's last evening the next season is meant: the clock does not go back.
        var then = now.AddHours(9);
        _game.Clock.Ahead = new DateTimeOffset(then.Year, then.Month, 1, 0, 0, 0, TimeSpan.Zero).AddMonths(1).AddHours(-9) - now;
        var (popups, shop) = Open(Pass);
        _game.Tap("USD9.99");
        _game.Until(() => popups.GetTopPopup() is PackageshopSeasonpassEndNoticePopup { IsOpened: true });
        _game.Clock.Pass(TimeSpan.FromHours(9) - TimeSpan.FromMinutes(4));
        Util.SetTimeGap(_game.Clock.GetUtcNow().UtcDateTime);
        _game.Until(() => !popups.IsOpenPopup(PopupId.PackageshopSeasonpassEndNotice));
        _game.Until(() => !shop.Shelves.Exists(static shelf => shelf.Packages.Contains(Row(Pass))));
    }

    private static QvMetaTable.Tables.PackageShopData Row(int id) => GameService.Instance.MetaTableManager.PackageShopRepository.GetOrThrow(id);

    private void OpenAgain(PackageshopMainContent shop)
    {
        var opening = shop.OpenAsync(0);
        _game.Until(() => opening.IsCompleted);
    }

    private void Buy(PackageshopMainContent shop, PopupManager popups, int package, string? storeKey = null)
    {
        var buying = shop.ReqBuyItem(package, null, null);
        _ = shop.ReqBuyItem(package, null, null);
        if (storeKey != null)
        {
            _game.Tap(storeKey);
            Assert.True(PictureHold.IsAnyOpen || popups.IsOpenPopup(PopupId.CommonMessageConfirm), "The page flashes between the store's question and the thanks.");
        }

        _game.Until(() => buying.IsCompleted && popups.IsOpenPopup(PopupId.CommonMessageConfirm));
        popups.GetTopPopup()!.Close();
    }

    private (ScenePopupManager Popups, PackageshopMainContent Shop) Open(int package)
    {
        _game.OpenStore();
        _game.GiveCurrency(9100005, 1000);
        _game.Arrive();
        _game.Ask(SignedInGame.Data.Mission.RequestSeasonPass);
        var popups = _game.OpenStage();
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        var opening = shop.OpenAsync(package);
        _game.Until(() => opening.IsCompleted && shop.IsOpen);
        return (popups, shop);
    }
}
