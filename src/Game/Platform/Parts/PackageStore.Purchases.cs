using System.Text;
using Game.Platform.Bridge;
using QvEngine;
using QvSdk.Util;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <content>
/// Buying for money. The store keeps a payment open until the game's server has delivered and <see cref="FinishPurchase"/> says so; what stayed
/// open comes back by <see cref="RetryUnfinishedPurchase"/>.
/// </content>
internal sealed partial class PackageStore
{
    private bool _isPurchasing;

    /// <summary>Lets the player buy. The result is 1 with the receipt and the payment's id, or 0. One purchase at a time.</summary>
    public void Purchase(string storeInAppId, Action<int, string, string> done)
    {
        Log.Info($"Purchase storeInAppId : {storeInAppId}");
        if (_isPurchasing)
        {
            Log.Warning("Another purchase is under way.");
            done(0, "", "");
            return;
        }

        _isPurchasing = true;
        string payload = Convert.ToBase64String(Encoding.UTF8.GetBytes(player.Nickname));
        Bridge.Purchase(storeInAppId, payload, new ZLEventHandler(msg =>
        {
            _isPurchasing = false;
            var value = Read<PurchaseSuccessCallback>(msg).value;
            Log.Info($"Purchase pay_id : {value.pay_id}");
            done(1, value.transaction_id, value.pay_id);
        }, msg =>
        {
            _isPurchasing = false;
            Say($"Purchase fail: {msg}");
            Platform.CrashlyticsLogException(Secrets.Mask(msg));
            done(0, "", "");
            Platform.ProcessVeskError(Read<VeskFailCallback>(msg), true);
        }));
    }

    /// <summary>Tells the store that the goods have arrived.</summary>
    public void FinishPurchase(string purchaseId, string payId) => Bridge.FinishPurchase(purchaseId, payId, null);

    public void FinishWithPurchaseToken(string purchaseToken, string payId, ZLEventHandler? handler) => Bridge.FinishPurchaseWithToken(purchaseToken, payId, handler);

    /// <summary>Gives what was paid for and not delivered, one by one: product, receipt, payment, error code, and the other member who paid, if any.</summary>
    public void RetryUnfinishedPurchase(Action<string, string, string, string, string> done)
    {
        Log.Info("RetryUnfinishedPurchase");
        Bridge.RetryUnfinishedPurchase(new ZLEventHandler(msg =>
        {
            foreach (var open in Read<RetryUnfinishedPurchaseCallback>(msg).value)
                if (!FinishIfGranted(open)) done(open.store_product_id, open.transaction_id, open.pay_id, open.error_code, open.wrong_member);
        }, static msg => Say($"retryUnfinishedPurchase fail: {msg}")));
    }

    /// <summary>The platform has looked for open payments by itself. Those that the server has not granted stay open for the shop to find.</summary>
    public void OnRetryPurchase(string msg)
    {
        foreach (var open in Read<RetryUnfinishedPurchaseCallback>(msg).value) FinishIfGranted(open);
    }

    /// <summary>Only the store's token is missing to such a payment.</summary>
    private bool FinishIfGranted(RetryUnfinishedPurchaseValue open)
    {
        if (!open.is_token_finish) return false;
        Log.Info($"FinishWithPurchaseToken pay_id : {open.pay_id}");
        FinishWithPurchaseToken(open.google_purchase_token, open.pay_id, null);
        return true;
    }
}
