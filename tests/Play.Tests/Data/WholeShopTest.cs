using Game.Data;
using Game.Features.Shops.Packages;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Inventory.Private;
using QvEngine.Input;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Tests.Shared.Play.Player;
using PackageShopData = QvMetaTable.Tables.PackageShopData;

namespace Play.Tests.Data;

/// <summary>Buys all that the package shop has, as often as one may.</summary>
[Collection(nameof(SignedInGame))]
public sealed class WholeShopTest : IDisposable
{
    private const int MostPurchases = 3;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_package_costs_what_its_key_says_brings_what_it_shows_and_comes_back_when_its_period_says()
    {
        // Somebody who has earned every offer, on a day on which the pass of the event is sold.
        _game.OpenStore();
        _game.Clock.Ahead = TimeSpan.FromDays(1);
        _game.Arrange(static player =>
        {
            player.Grant(TransactionReason.Test, Goods.Hero(1001), Goods.UserExp(1_000_000), Goods.Currency(InventoryDataManager.FreeDiaId, 100_000));
            player.State<CampaignState>().ClearedStageId = 2000020;
        });
        _game.Arrive();
        _game.Ask(SignedInGame.Data.Mission.RequestSeasonPass);
        _game.Ask(static done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));
        var popups = _game.OpenStage();
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        var all = Visit(shop);
        Assert.Equal(GameService.Instance.MetaTableManager.PackageShopRepository.GetValues()
            .Where(static package => package.MainPackageCategory is >= MainPackageCategory.Limited and <= MainPackageCategory.Season).Select(static package => package.Id).Order(), all.Select(static package => package.Id).Order());

        foreach (var package in all)
        {
            for (int count = 0; count < Math.Min(package.PackagePurchaseCount, MostPurchases); count++) Buy(shop, popups, package);
            Assert.Equal(package.PackagePurchaseCount > MostPurchases, PackageshopMainContent.CanBuyItem(package));
        }

        // Whoever still holds an old key pays nothing, and reads why: the store does not even ask.
        SignedInGame.ShowLayerAbove();
        string reason = LocalText.GetString("ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT");
        var trying = shop.ReqBuyItem(1001, null, null);
        _game.Until(() => trying.IsCompleted && Texts().Contains(reason));
        Assert.Null(ScreenSearch.Find("StoreYes", out _));
        GameService.Instance.GamePopupManager.CloseAll();

        // What is sold out is gone from the shelves for offers, and stays pale, or counts its days, on that for passes.
        var left = Visit(shop);
        Assert.Equal(all.Where(static package => package.PackagePurchaseCount > MostPurchases || package.MainPackageCategory == MainPackageCategory.Season), left);
        // The day of the purchase counts once its part is taken.
        foreach (var package in left.Where(static package => package.PackagePurchaseLimitType == PackagePurchaseLimitType.PerPeriod))
            Assert.Equal(package.ActivationDays + 1, (int)Math.Ceiling((SignedInGame.Data.Packageshop.GetExpireItem(package.Id)!.ExpiryAt - _game.Clock.GetUtcNow().ToUnixTimeMilliseconds()) / 86_400_000d));

        // Each comes back with its own period: a day, a week, a month, a season, the end of what it pays. What one may have once never does.
        var known = left.Where(PackageshopMainContent.CanBuyItem).ToHashSet();
        foreach (var (days, limits) in new (int, PackagePurchaseLimitType[])[]
        {
            (1, [PackagePurchaseLimitType.Daily]),
            (7, [PackagePurchaseLimitType.Daily, PackagePurchaseLimitType.Weekly]),
            (31, [PackagePurchaseLimitType.Daily, PackagePurchaseLimitType.Weekly, PackagePurchaseLimitType.Monthly, PackagePurchaseLimitType.SeasonPass, PackagePurchaseLimitType.PerPeriod, PackagePurchaseLimitType.EventSeasonPass]),
        })
        {
            _game.Clock.Ahead = TimeSpan.FromDays(1 + days);
            _game.Ask(SignedInGame.Data.Mission.RequestSeasonPass);
            _game.Ask(static done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, false));
            var back = Visit(shop).Where(package => !known.Contains(package) && CanBuyEver(package)).Select(static package => package.PackagePurchaseLimitType).Distinct().ToList();
            Assert.True(limits.All(back.Contains), $"After {days} days only these were back: {string.Join(' ', back)}");
            Assert.DoesNotContain(PackagePurchaseLimitType.Account, back);
        }
    }

    [Fact]
    public void A_tap_takes_what_was_picked_for_a_basket_out_again()
    {
        const int Basket = 1006;
        _game.Arrive();
        var popups = _game.OpenStage();
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        var opening = shop.OpenAsync(Basket);
        _game.Until(() => opening.IsCompleted && shop.IsOpen);
        var places = new List<CustomPackageProductList>();
        popups.GetTopPopup()!.GameObject.GetAllInChildren(places);

        // The first place is filled already, and stays so.
        _game.Tap("_choices/_reward");
        Assert.NotNull(places[1].Pick);
        _game.Tap("_choosed#2");
        Assert.Null(places[1].Pick);
        Assert.NotNull(places[0].Pick);
    }

    /// <summary>The later steps of a chain wait for the first.</summary>
    private static bool CanBuyEver(PackageShopData package) => PackageshopMainContent.CanBuyItem(package) || package.RelayBeforePackageId != 0;

    private List<PackageShopData> Visit(PackageshopMainContent shop)
    {
        var opening = shop.OpenAsync(0);
        _game.Until(() => opening.IsCompleted && shop.IsOpen);
        return [.. shop.Shelves.SelectMany(static shelf => shelf.Packages)];
    }

    private void Buy(PackageshopMainContent shop, PopupManager popups, PackageShopData package)
    {
        var (tables, inventory) = (GameService.Instance.MetaTableManager, SignedInGame.Data.Inventory);
        var products = tables.PackageProductRepository.GetSortByProductListId(package.ProductListId);
        // Into a basket goes the last of each kind.
        bool isBasket = package.PackageLayoutType == PackageLayoutType.CustomPackage;
        if (isBasket) products = [.. products.GroupBy(static product => product.ChoiceGroupNum).Select(static group => group.Last())];
        var goods = products.ConvertAll(static product => (Type: product.ProductType == ProductType.Item ? RewardType.Item : RewardType.Currency, Id: product.ProductId, Amount: (long)product.ProductAmount));
        if (package.PriceType == PriceType.Currency) goods.Add((RewardType.Currency, package.PriceTypeId, -package.PriceAmount));
        var expected = goods.ConvertAll(one => inventory.GetAmount(one.Type, one.Id) + goods.Where(other => IsSame(one.Id, other.Id)).Sum(static other => other.Amount));

        string price = _game.Get(() => tables.PackageShopCustomRepository.GetPrice(package.Id));
        var buying = shop.ReqBuyItem(package.Id, isBasket ? products.ConvertAll(static product => product.ProductNum) : null, null);
        if (package.PriceType == PriceType.Cash)
        {
            _game.Until(static () => ScreenSearch.Find("StoreYes", out _) != null);
            Assert.Equal(price, ScreenSearch.Find("StoreYes", out _)!.Get<Button>()!.Text);
            _game.Tap("StoreYes");
        }

        _game.Until(() => buying.IsCompleted && popups.IsOpenPopup(PopupId.CommonMessageConfirm), () => $"Package {package.Id}");
        popups.GetTopPopup()!.Close();
        Assert.Equal(expected, goods.ConvertAll(one => inventory.GetAmount(one.Type, one.Id)));
    }

    /// <summary>Bought and free diamonds are one purse.</summary>
    private static bool IsSame(int one, int other) => one == other || (InventoryDataManager.IsDiaId(one) && InventoryDataManager.IsDiaId(other));
}
