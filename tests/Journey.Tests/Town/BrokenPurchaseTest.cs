using Game.Data;
using Game.Features.Shops.Packages;
using Game.Shell;
using Game.Ui;
using QvEngine.Input;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Journey.Tests.Town;

/// <summary>The program ends at each step of a purchase and starts again. Nobody pays twice, and nobody pays for nothing.</summary>
public sealed class BrokenPurchaseTest
{
    private const int Starter = 1001, Basket = 1006, Diamonds = 1045, Gold = 1051;

    private static InventoryDataManager Inventory => GameService.Instance.DataManager.Inventory;

    [Fact]
    public void However_it_breaks_off_what_is_paid_for_comes_once()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");

        // For money. Between the payment and its report the store alone knows of it, afterwards the server does too.
        BreakOff(game, Diamonds, null, null, static () => ScreenSearch.Find("StoreYes", out _) != null, isPaid: false);
        BreakOff(game, Basket, [1, 3, 8], Trouble.CutBefore, Failed, isPaid: true);
        BreakOff(game, Diamonds, null, Trouble.CutAfter, Failed, isPaid: true);
        long before = Inventory.Dia;
        BreakOff(game, Starter, null, null, () => Inventory.Dia > before, isPaid: true);

        // For diamonds the server does both at once, or nothing.
        BreakOff(game, Gold, null, Trouble.CutBefore, Failed, isPaid: false);
        BreakOff(game, Gold, null, Trouble.CutAfter, Failed, isPaid: true);
        Assert.DoesNotContain(game.Errors, static line => !line.Contains("/store/package/", StringComparison.Ordinal));
    }

    private static bool Failed() => ScreenSearch.Find("Try Again", out _) != null;

    /// <summary>Buys, ends the program as soon as <paramref name="moment"/> has come, and looks what the player has in the end.</summary>
    private static void BreakOff(PlayedGame game, int packageId, List<int>? picks, Trouble? trouble, Func<bool> moment, bool isPaid)
    {
        OpenShop(game);
        var package = GameService.Instance.MetaTableManager.PackageShopRepository.GetOrThrow(packageId);
        var goods = GameService.Instance.MetaTableManager.PackageProductRepository.GetSortByProductListId(package.ProductListId)
            .Where(product => picks?.Contains(product.ProductNum) != false).ToList();
        bool isCash = package.PriceType == PriceType.Cash;
        long[] Count() => [.. goods.Select(static product => Inventory.GetAmount(product.ProductType == ProductType.Item ? RewardType.Item : RewardType.Currency, product.ProductId)), isCash ? 0 : Inventory.Dia];
        long[] expected = Count();
        if (isPaid) expected = [.. expected.Select((count, i) => count + (i < goods.Count ? goods[i].ProductAmount : isCash ? 0 : -package.PriceAmount))];

        game.Line.Decide = path => path.EndsWith(isCash ? "/purchase-type-cash" : "/package/purchase", StringComparison.Ordinal) ? trouble : null;
        _ = ContentBase.OfScene<PackageshopMainContent>().ReqBuyItem(packageId, picks, null);
        if (isCash && (isPaid || trouble != null)) game.Player.Tap("StoreYes");
        game.Player.Until(moment);
        game.Line.Decide = static _ => null;
        game.BreakOff();

        // However often the shop looks for what is due, it comes once.
        OpenShop(game);
        game.Player.Until(() => Count().SequenceEqual(expected) && OpenPayments(game) == 0, () => $"{packageId} {trouble}: {string.Join(' ', Count())} for {string.Join(' ', expected)}");
        OpenShop(game);
        game.Player.Pass(60);
        Assert.Equal(expected, Count());
        Assert.Equal(!isPaid || package.PackagePurchaseCount > 1, PackageshopMainContent.CanBuyItem(package));
    }

    private static void OpenShop(PlayedGame game)
    {
        GameService.Instance.PopupManager.CloseAll();
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        var opening = shop.OpenAsync(0);
        game.Player.Until(() => opening.IsCompleted && shop.IsOpen);
    }

    /// <summary>What the store still waits for. It answers in a later frame.</summary>
    private static int OpenPayments(PlayedGame game)
    {
        int count = 0;
        GameService.Instance.PlatformService.RetryUnfinishedPurchase((_, _, _, _, _) => count++);
        game.Player.Pass(5);
        return count;
    }
}
