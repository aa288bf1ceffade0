/*
 * Builds the requests of a client that buys packages and sends them in the right order. Order
 * serves purchases with the game's currencies. For money, MayBuy places the order and Report then
 * hands in a receipt signed with the test store's key; BuyForMoney joins the two.
 */
using LocalServer.Tests.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.Store;

namespace LocalServer.Tests.Store;

/// <summary>The steps in which the client buys packages.</summary>
internal static class Shopping
{
    public const int SeasonPassPackage = 1030;

    /// <summary>By then shops, tavern and flea market have opened.</summary>
    public const int ShoppersStage = 2000015;

    public static async Task<TestPlayer> NewShopper(this TestServer server)
    {
        TestPlayer player = await server.NewPlayer();
        player.SkipTo(ShoppersStage);
        return player;
    }

    public static PackagePurchaseRequest Order(int packageId) => new() { PackageProductId = packageId, StoreType = StoreType.Android };

    public static PurchaseValidateRequest Question(int packageId, List<int>? picks = null) =>
        new() { ShopId = packageId, StoreType = StoreType.Android, ProductId = $"package_{packageId}", CustomItemIds = picks };

    /// <summary>What the client reports when its store has sold a package.</summary>
    public static CashPackagePurchaseRequest Report(int packageId, string? payId = null, long paidAt = long.MaxValue)
    {
        // A fresh id makes each report a payment of its own; tests pass a fixed one to report the
        // same payment twice.
        payId ??= Guid.NewGuid().ToString();
        return new CashPackagePurchaseRequest
        {
            PackageProductId = packageId,
            StoreProductId = $"package_{packageId}",
            StoreType = StoreType.Android,
            PayId = payId,
            AppId = "1",
            VeskMemberId = "1",
            Receipt = new StoreReceipt(payId, $"package_{packageId}", paidAt).Sign(TestServer.StoreKey),
        };
    }

    /// <summary>
    /// False stands for an error code as well as for an answer that does not validate. True also
    /// leaves an order on the server.
    /// </summary>
    public static async Task<bool> MayBuy(this TestPlayer player, int packageId, List<int>? picks = null) =>
        await player.Try(StoreApi.PurchaseValidateV2, Question(packageId, picks)) is { ResultCode: 0, Value.Validate: true };

    public static async Task<CashPackagePurchaseResponse> BuyForMoney(this TestPlayer player, int packageId, List<int>? picks = null)
    {
        Assert.True(await player.MayBuy(packageId, picks));
        return await player.Send(StoreApi.PurchaseCashType, Report(packageId));
    }

    /// <summary>
    /// Null means that the package is not on display for this player now.
    /// </summary>
    public static async Task<PackageDisplayStand?> Listed(this TestPlayer player, int packageId) =>
        (await player.Ask(StoreApi.List)).Packages!.Find(stand => stand.Id == packageId);
}
