using Game.Data;
using Game.Features.Shops;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Store;
using static Tests.Shared.Play.Player;

namespace Play.Tests.Data;

/// <summary>The shops of the town with a real server behind them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ShopTest : IDisposable
{
    private const int Diamonds = 9100005, Gold = 9100000, FirstStage = 2000001, StagesToShops = 10;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_thing_costs_what_its_key_says_and_leaves_an_empty_place_until_the_shelves_are_filled_anew()
    {
        _game.Arrive();
        for (int stage = FirstStage; stage < FirstStage + StagesToShops; stage++) _game.Win(stage);
        _game.GiveCurrency(Diamonds, 1000);
        _game.GiveCurrency(Gold, 100000);
        _game.Arrive();
        var popups = _game.OpenStage();
        var shop = ContentBase.OfScene<ShopContent>();
        _ = shop.OpenAsync(ShopType.Normal);
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is ShopPage { IsOpened: true });

        // Money is to be had beside the shop too, and what came from there shows here.
        _game.Tap("BuyDia");
        var purse = SignedInGame.Data.Inventory;
        purse.UpdateReward(InventoryUpdateType.Acquires, new RewardItem { Type = TransactionItemType.Currency, MetaId = Gold, Amount = 7654 });
        _game.Until(() => Texts().Contains(UIUtils.ToMonetary(purse.Gold)));

        var goods = shop.Goods.First(static one => one is { HasEnoughAmount: true, ListItemData: not null } && one.GoodsCurrencyId != one.CurrencyId);
        long before = SignedInGame.Data.Inventory.GetCurrencyAmount(goods.CurrencyId);
        shop.OpenShopBuyInfoPopup(goods);
        _game.Until(() => popups.GetTopPopup() is ShopBuyInfoPopup { IsOpened: true });
        _game.Tap("BuyThis");
        _game.Until(() => popups.GetTopPopup() is CommonRewardPopup { IsOpened: true });
        Assert.Equal(before - goods.CurrencyAmount, SignedInGame.Data.Inventory.GetCurrencyAmount(goods.CurrencyId));
        Assert.True(shop.Goods[goods.Index].IsSoldOut);
        popups.CloseAll();
        shop.OpenShopBuyInfoPopup(shop.Goods[goods.Index]);
        Assert.Null(popups.GetTopPopup());

        long dia = SignedInGame.Data.Inventory.Dia;
        shop.OnReset();
        _game.Until(() => popups.GetTopPopup() is CommonCurrencyPopup { IsOpened: true });
        _game.Tap("_btnConfirm");
        _game.Until(static () => SignedInGame.Data.Shop.RenewCount == 1);
        Assert.Equal(dia - 30, SignedInGame.Data.Inventory.Dia);
        Assert.DoesNotContain(shop.Goods, static one => one.IsSoldOut);

        // Whoever follows a thing to another shop stands in the page already.
        int[] shelves = [.. shop.Goods.Select(static one => one.GoodsCurrencyId)];
        _ = shop.OpenAsync(ShopType.Mileage);
        _game.Until(static () => ShopContent.CurrentShopType == ShopType.Mileage);
        Assert.NotEqual(shelves, shop.Goods.Select(static one => one.GoodsCurrencyId));
    }
}
