using Game.Data;
using Game.Features.Shops.Packages;
using Game.Shell;
using Game.Ui;
using LocalServer.Missions;
using LocalServer.Postbox;
using QvEngine.Input;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Journey.Tests.Town;

/// <summary>The program ends at each step of a purchase and starts again. Nobody pays twice, and nobody pays for nothing.</summary>
public sealed class BrokenPurchaseTest
{
    private const int Starter = 1001, Basket = 1006, Present = 1023, Pass = 1030, Diamonds = 1045, Gold = 1051;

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

    /// <summary>The answer to yesterday's present is lost, and comes when today's is already there.</summary>
    [Fact]
    public void A_present_that_arrives_after_midnight_is_yesterdays()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        OpenShop(game);
        var present = GameService.Instance.MetaTableManager.PackageShopRepository.GetOrThrow(Present);
        long before = Inventory.Dia;
        game.Line.Decide = static path => path.EndsWith("/package/purchase", StringComparison.Ordinal) ? Trouble.CutAfter : null;
        var taking = ContentBase.OfScene<PackageshopMainContent>().ReqBuyItem(Present, null, null);
        game.Player.Until(Failed);
        game.Line.Decide = static _ => null;
        game.Clock.Ahead += TimeSpan.FromDays(1);
        var looking = ContentBase.OfScene<PackageshopMainContent>().FetchAsync();
        game.Player.Until(() => looking.IsCompleted);
        game.Player.Tap("Try Again");
        game.Player.Until(() => taking.IsCompleted && Inventory.Dia > before);
        game.Player.Until(() => PackageshopMainContent.CanBuyItem(present));
    }

    /// <summary>The game ends between the payment and its report, on the season's last evening.</summary>
    [Fact]
    public void A_pass_that_is_delivered_in_the_next_season_brings_what_was_reached_in_its_own()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        var now = game.Clock.GetUtcNow();
        var end = new DateTimeOffset(now.Year, now.Month, 1, 0, 0, 0, TimeSpan.Zero).AddMonths(1);
        game.Clock.Ahead += end.AddHours(-3) - now;
        game.BreakOff();
        game.Arrange(static player => SeasonProgress.Get(player).AddPoints(3000));
        OpenShop(game);
        game.Line.Decide = static path => path.EndsWith("/purchase-type-cash", StringComparison.Ordinal) ? Trouble.CutBefore : null;
        _ = ContentBase.OfScene<PackageshopMainContent>().ReqBuyItem(Pass, null, null);
        game.Player.Tap("StoreYes");
        game.Player.Until(Failed);
        game.Line.Decide = static _ => null;
        game.Clock.Ahead += TimeSpan.FromHours(12);
        game.BreakOff();
        int letters = Letters();
        OpenShop(game);
        game.Player.Until(() => OpenPayments(game) == 0 && Letters() > letters);
        Assert.False(GameService.Instance.DataManager.Mission.IsSeasonPassActive());
        Assert.True(PackageshopMainContent.CanBuyItem(GameService.Instance.MetaTableManager.PackageShopRepository.GetOrThrow(Pass)));

        int Letters()
        {
            int count = 0;
            game.Arrange(player => count = player.State<MailState>().Letters.Count);
            return count;
        }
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
