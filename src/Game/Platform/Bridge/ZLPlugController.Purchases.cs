/*
 * Starts purchases, reports their end and asks for prices, with answers arriving later through the
 * bridge's messages. Purchases and the plain price lists send no id: their handler waits in a
 * slot, OnPurchase or OnPriceLocalization, which a later request overwrites. Cached prices and
 * subscription checks fill a slot and also register an id. The end of a purchase is reported by
 * FinishPurchase or FinishPurchaseWithToken, and its answer is an event.
 */
namespace Game.Platform.Bridge;

/// <content>The store: purchases, their end, and prices. Receipts and purchase tokens are never logged.</content>
public sealed partial class ZLPlugController
{
    public bool Purchase(string storeInAppId, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::Purchase - storeInAppId:{storeInAppId}");
        // No id goes along, so the handler can be found through this slot alone. It has to be in
        // place before the call, and a second purchase displaces it.
        OnPurchase = handler;
        // The bool is the platform's immediate reply; the outcome of the purchase comes later to
        // the handler.
        return Ask<bool>("purchase", storeInAppId);
    }

    public bool Purchase(string storeInAppId, bool isFirstPay, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::Purchase - storeInAppId:{storeInAppId}, isFirstPay: {isFirstPay}");
        OnPurchase = handler;
        // The overloads share the name "purchase", and the platform gets just the arguments of the
        // chosen one: here the id and a bool, in the next one the id and a text.
        return Ask<bool>("purchase", storeInAppId, isFirstPay);
    }

    public bool Purchase(string storeInAppId, string userPayload, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::Purchase - storeInAppId:{storeInAppId}, userPayload:{userPayload}");
        OnPurchase = handler;
        return Ask<bool>("purchase", storeInAppId, userPayload);
    }

    public bool Purchase(string storeInAppId, bool isFirstPay, string userPayload, string ci, string ciIssueDate, ZLEventHandler handler)
    {
        // The ci identifies a person.
        ZLUtils.Log($"ZL::Purchase - storeInAppId:{storeInAppId}, isFirstPay: {isFirstPay}, userPayload: {userPayload}, ciIssueDate:{ciIssueDate}");
        OnPurchase = handler;
        return Ask<bool>("purchase", storeInAppId, isFirstPay, userPayload, ci, ciIssueDate);
    }

    public bool PurchaseSub(string toStoreInAppId, string fromStoreInAppId, string userPayload, string updown, int ratioType, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::PurchaseSub tier Change {updown} - From storeInAppId:{fromStoreInAppId} to:{toStoreInAppId}, userPayload: {userPayload},ration: {ratioType}");
        OnPurchase = handler;
        // The product to change to comes before the one to change from. Both are texts, so the
        // compiler would not notice a swap.
        return Ask<bool>("purchaseSub", toStoreInAppId, fromStoreInAppId, userPayload, ratioType);
    }

    public void RegisterPromotion()
    {
        ZLUtils.Log("ZL::Purchase - RegisterPromotion");
        Tell("registerpromotion");
    }

    public void UnregisterPromotion()
    {
        ZLUtils.Log("ZL::Purchase - UnregisterPromotion");
        Tell("unregisterpromotion");
    }

    public void RetryUnfinishedPurchase(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::RetryUnfinishedPurchase");
        // The handler waits under its id, and OnPurchase keeps the handler of a purchase under
        // way.
        Tell("retryUnfinishedPurchase", RegisterCallback(handler));
    }

    /// <summary>Tells the store that a purchase has brought its goods. Its answer reaches <see cref="OnFinishPurchase"/>, not the handler.</summary>
    public void FinishPurchase(string purchaseId, string payId, ZLEventHandler? handler)
    {
        ZLUtils.Log($"ZL::FinishPurchase - payId:{payId}");
        // The purchaseId is sent but left out of the log line; payId is enough to follow the
        // purchase there.
        Tell("finishPurchase", purchaseId, payId);
    }

    /// <summary>Like <see cref="FinishPurchase"/>, for a purchase that is known by the store's own token.</summary>
    public void FinishPurchaseWithToken(string purchaseToken, string payId, ZLEventHandler? handler)
    {
        ZLUtils.Log($"ZL::FinishPurchase, payId:{payId}");
        Tell("finishPurchaseWithToken", purchaseToken, payId);
    }

    public void RestoreCompletedPurchases(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::Restore");
        // UseNewPurchase decides which answers the handler hears: those for OnRestoreCompleted
        // when it is false, those for OnPurchase when it is true. In the second case it displaces
        // the handler of an earlier purchase.
        if (!UseNewPurchase)
        {
            OnRestoreCompleted = handler;
            return;
        }

        ZLUtils.Log($"ZL::Use New Purchase Restore{UseNewPurchase}");
        OnPurchase = handler;
    }

    public void RestoreAllTransaction(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::RestoreAllTransaction");
        // This slot hears the ON_RESTORE_COMPLETED_PURCHASES answers, which SlotOf keeps apart
        // from ON_RESTORE_COMPLETED.
        OnRestoreCompletedPurchases = handler;
    }

    /// <summary>
    /// A null measure makes AskPrices leave that argument out.
    /// </summary>
    public void GetPriceLocalization(List<string> productID, ZLEventHandler handler) => AskPrices("getPriceLocalization", productID, null, handler);

    public void GetPriceLocalization(List<string> productID, long measure, ZLEventHandler handler) => AskPrices("getPriceLocalization", productID, measure, handler);

    public void GetPriceLocalizationSubs(List<string> productID, ZLEventHandler handler) => AskPrices("getPriceLocalizationSubs", productID, null, handler);

    public void GetPriceLocalizationSubs(List<string> productID, long measure, ZLEventHandler handler) => AskPrices("getPriceLocalizationSubs", productID, measure, handler);

    public void GetPriceLocalizationCache(List<string> productID, string nation_cd, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::PriceLocalizationCache product count: {productID.Count}");
        OnPriceLocalizationCache = handler;
        // The id goes last. This slot is separate from OnPriceLocalization, so a cached request
        // and a plain one can wait side by side.
        Tell("getPriceLocalizationCache", productID.ToArray(), nation_cd, RegisterCallback(handler));
    }

    public void CheckSubscriptionStatus(int beforeMonth, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::CheckSubscriptionStatus beforeMonth: {beforeMonth}");
        OnCheckSubscriptionStatus = handler;
        Tell("checkSubscriptionStatus", RegisterCallback(handler), beforeMonth);
    }

    /// <summary>All lists of prices are answered to one slot: a second request takes the place of the first.</summary>
    private void AskPrices(string method, List<string> products, long? measure, ZLEventHandler handler)
    {
        ZLUtils.Log($"ZL::PriceLocalization product count: {products.Count}");
        OnPriceLocalization = handler;
        // A measure of 0 is still sent; null alone leaves it out. The brackets in the other branch
        // matter: a bare string array would be taken as the whole argument list, so three products
        // would arrive as three arguments instead of one array.
        if (measure is { } asked) Tell(method, products.ToArray(), asked);
        else Tell(method, [products.ToArray()]);
    }
}
