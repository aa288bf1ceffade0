using System.Globalization;
using Game.Platform.Bridge;
using Game.Requests;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using QvApiModels.Store;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <content>
/// Buying for money, in four steps: the server allows it, the store takes the money, the server delivers for the receipt, the store closes the
/// payment. Where it breaks off after the second step the store keeps the payment open, and the game reports it again when it next can.
/// </content>
public sealed partial class PackageshopMainContent
{
    /// <summary>In a report: a payment from earlier, of which only the store's product is known. In an answer: all was delivered before.</summary>
    private const int NoPackage = -1;

    /// <summary>Receipts on their way to the server. Each goes there once at a time.</summary>
    private readonly HashSet<string> _reported = [];

    /// <summary>Reports what was paid for and has not been delivered. Nobody is told when that fails: it stays open, and may belong to another account.</summary>
    public void RetryUnfinishedPurchase() => Platform.RetryUnfinishedPurchase((productId, receipt, payId, errorCode, wrongMember) =>
    {
        // After a restart nobody is signed in: it stays open until the next visit.
        if (IsGone || NetworkHandler.Client == null || DataManager.User.User == null) return;
        var report = MakeReport(NoPackage, productId, receipt, payId);
        (report.ErrorCode, report.WrongMember) = (errorCode, wrongMember);
        NetworkHandler.InBackground(() => _ = Report(report, null));
    });

    /// <summary>For testers: buys a product of the store, and gets nothing for it.</summary>
    public void PurchaseOneStoreIap(string storeProductId) => Platform.Purchase(storeProductId, (result, receipt, payId) =>
    {
        if (result != 1) return;
        Platform.FinishPurchase(receipt, payId);
        PopupManager.OpenMessagePopup($"{storeProductId} 상품을 구입하였습니다.");
    });

    private static string? GetStoreInAppId(int tableId) =>
        MetaTableManager.PackageShopRepository.Get(tableId) is { } package ? MetaTableManager.PackageShopCustomRepository.GetProductId(package) : null;

    private static CashPackagePurchaseRequest MakeReport(int tableId, string productId, string receipt, string payId) => new()
    {
        PackageProductId = tableId,
        StoreProductId = productId,
        TransactionId = NetworkHandler.TransactionId,
        StoreType = Platform.StoreType,
        PayId = payId,
        AppId = ZorlaPlusSettings.ZorlaAppId.ToString(CultureInfo.InvariantCulture),
        VeskMemberId = DataManager.User.MemberId.ToString(CultureInfo.InvariantCulture),
        Receipt = receipt,
        ErrorCode = "",
        WrongMember = "",
    };

    private async Task BuyWithMoney(PackageShopData package, List<int>? productNums, Popup? popup)
    {
        if (!Platform.EnableIAP() && !Platform.IsHuawei) ToastManager.ShowSystemMsgStringId("Aos_No_Payment");
        if (await NetworkHandler.PackageShop.PurchaseValidateV2Async(package.Id, Platform.StoreType, GetStoreInAppId(package.Id), productNums) is not { } order) return;
        if (!order.Validate || GetStoreInAppId(order.ShopId) is not { Length: > 0 } productId)
        {
            PopupManager.OpenMessagePopup(LocalText.GetStringFormat("Common_Cannot_Purchase_Product", order.ShopId));
            return;
        }

        var payment = new TaskCompletionSource<(int Result, string Receipt, string PayId)>();
        Platform.Purchase(productId, (result, receipt, payId) => payment.TrySetResult((result, receipt, payId)));
        var paid = await payment.Task;
        if (paid.Result != 1) return;
        PopupManager.NoteClose();
        await Report(MakeReport(order.ShopId, productId, paid.Receipt, paid.PayId), popup);
    }

    private async Task Report(CashPackagePurchaseRequest report, Popup? popup)
    {
        if (!_reported.Add(report.Receipt!)) return;
        var today = Util.GetCurrentDateTime();
        try
        {
            await NetworkHandler.PackageShop.PurchaseCashTypeAsync(report, answer => Settle(answer, popup, today));
        }
        finally
        {
            _reported.Remove(report.Receipt!);
        }
    }

    private void Settle(CashPackagePurchaseResponse answer, Popup? popup, DateTime reportedOn)
    {
        Platform.FinishPurchase(answer.Receipt ?? "", answer.PayId ?? "");
        if (answer.ShopId == NoPackage)
        {
            _ = FetchWhatCameUnseen();
            if (popup != null && popup.IsOpened) popup.Close();
            return;
        }

        if (MetaTableManager.PackageShopRepository.Get(answer.ShopId) is { } package)
        {
            int before = answer.TotalPriceAmountKrw - package.PriceAmount;
            Platform.AppEventPurchase(package.Id, answer.TotalPurchaseCount, before, answer.TotalPriceAmountKrw, package.PriceAmountUsd ?? "");
            _ = Platform.TellSponsorOfPayment(
                answer.Receipt ?? "", package.PriceAmount, DataManager.User.UserId.ToString(CultureInfo.InvariantCulture), DataManager.User.User?.Nickname ?? "",
                GameService.Instance.CDNConfig.GetServerName());
        }

        Complete(answer.ShopId, answer.PurchaseCount, answer.Consumes, answer.Acquires, popup, reportedOn);
        DataManager.Event.UpdatePaymentEventBadge();
    }

    /// <summary>The server delivered, but its answer was lost: the player has more than the game knows.</summary>
    private async Task FetchWhatCameUnseen()
    {
        NetworkHandler.Inventory.CurrencyListAsync(static answer => DataManager.Inventory.SetInventoryCurrencies(answer.Currencies));
        NetworkHandler.Inventory.ListAsync(static answer => DataManager.Inventory.SetInventoryItems(answer.Items));
        DataManager.Mission.RequestSeasonPass(null);
        await FetchAsync();
    }
}
