/*
 * Takes the platform's text messages apart and hands their param to whoever waits for it. OnEvent
 * looks the owner up among the ids that RegisterCallback gave out; if the owner is the bridge
 * itself, Dispatch picks an event or a slot by the method's name. OnEvent2 gathers the chunks of a
 * long answer in SplitMsgsMap and passes the joined message to OnEvent, so both forms end on the
 * same path. An id serves for one answer, while slots and events stay in place for later ones.
 * Malformed messages are logged and dropped.
 */
using System.Globalization;
using Callbacks = Game.Platform.Bridge.Constants.Callbacks;

namespace Game.Platform.Bridge;

/// <content>The way back: messages of the platform, whole or in chunks, and whom they reach.</content>
public sealed partial class ZLPlugController
{
    /// <summary>Receives a whole answer: "owner|method|param". The param may contain bars.</summary>
    public void OnEvent(string msg)
    {
        // The limit of 3 leaves later bars in the param: "a|m|1|2" gives owner a, method m and
        // param "1|2". A null message, or one with fewer than two bars, fails the pattern.
        if (msg?.Split('|', 3) is not [var owner, var method, var param])
        {
            ZLUtils.LogError($"OnEvent1 ZLListener parse error. source:{msg},e:The message needs an owner, a method and a param.");
            return;
        }

        // Taken out first, so that a listener that fails is not called again by a later answer.
        if (HandlerMap.Remove(owner, out var handler))
        {
            InvokeCallback(method, param, handler);
            return;
        }

        // Answers to one of the slots name the bridge itself. They are noted too: the log shows all that no call has asked for.
        ZLUtils.LogWarning($"Unregistered callback handler: {method}");
        // An owner that is neither a waiting id nor the bridge ends with the warning above, for
        // example a second answer to an id already used up.
        if (owner == MainOwner) Dispatch(method, param);
    }

    /// <summary>Receives one part of a long answer: "owner|method|index|count|chunk", counted from 1, in any order.</summary>
    public void OnEvent2(string msg)
    {
        // A chunk may hold half a token, which no mask would recognise.
        string[] parts = msg?.Split('|', 5) ?? [];
        // The first four fields are enough to tell which part came, and the chunk stays out of the
        // log.
        string source = string.Join('|', parts.Take(4));
        ZLUtils.Log($"OnEvent2 Msg : {source}");
        string problem = "The message needs an owner, a method, two numbers and a chunk.";
        if (parts.Length == 5 && int.TryParse(parts[2], CultureInfo.InvariantCulture, out int index) && int.TryParse(parts[3], CultureInfo.InvariantCulture, out int count))
        {
            // Chunks are gathered by owner and method, so long answers that differ in either may
            // arrive interleaved.
            var key = (parts[0], parts[1]);
            if (!SplitMsgsMap.TryGetValue(key, out var chunks)) SplitMsgsMap[key] = chunks = [];
            // A part that has come before leaves the first copy in place and ends in the error
            // below.
            if (chunks.TryAdd(index - 1, parts[4]))
            {
                // The set is complete when it holds as many parts as this message announces,
                // whichever part came last.
                if (chunks.Count != count) return;
                // Removed before the answer is passed on, so that the next long answer of the same
                // owner and method starts with an empty set, even if a listener throws.
                SplitMsgsMap.Remove(key);
                // The sorted keys restore the order: "a|m|2|2|lo" followed by "a|m|1|2|hel" is
                // stored under 1 and 0 and becomes "a|m|hello".
                OnEvent($"{parts[0]}|{parts[1]}|{string.Concat(chunks.Values)}");
                return;
            }

            problem = "This part has come before.";
        }

        ZLUtils.LogError($"OnEveent2 ZLListener parse error. source:{source},e:{problem}");
    }

    /// <summary>Makes a handler known under a new id, which goes along with the call. Without a handler the id is empty.</summary>
    internal static string RegisterCallback(ZLEventHandler? handler)
    {
        if (handler is null) return "";
        string id = Guid.NewGuid().ToString();
        // The entry stays until an answer names the id or a new Facade clears the map.
        HandlerMap.Add(id, handler);
        return id;
    }

    private static void InvokeCallback(string method, string param, ZLEventHandler? handler)
    {
        if (handler is null) return;
        // The name alone decides, and case counts: "onXFail" goes to Fail, "onX" and "onXfail" go
        // to Success.
        if (method.Contains("Fail", StringComparison.Ordinal)) handler.Fail(param);
        else handler.Success(param);
    }

    private void Dispatch(string method, string param)
    {
        switch (method)
        {
            case Callbacks.ON_VIEW_CLOSE: OnViewClose?.Invoke(param); break;
            case Callbacks.ON_VIEW_ERROR: OnViewError?.Invoke(param); break;
            case Callbacks.ON_RETRY_PURCHASE: OnRetryPurchase?.Invoke(param); break;
            case Callbacks.ON_UNFINISH_PURCHASE_COUNT: OnUnfinishPurchaseCount?.Invoke(param); break;
            case Callbacks.ON_RETRY_UNFINISHED_PURCHASE_START: OnRetryUnfinishedPurchaseStart?.Invoke(param); break;
            case Callbacks.ON_RETRY_UNFINISHED_PURCHASE_END: OnRetryUnfinishedPurchaseEnd?.Invoke(param); break;
            case Callbacks.ON_RECEIVE_NOTIFICATION: OnReceiveNotification?.Invoke(param); break;
            case Callbacks.ON_PROMOTION: OnPromotion?.Invoke(param); break;
            case Callbacks.ON_PROMOTION_FAIL: OnPromotionFail?.Invoke(param); break;
            case Callbacks.ON_FORCE_CLOSE: OnForceClose?.Invoke(param); break;
            case Callbacks.ON_INSPECTION: OnInspection?.Invoke(param); break;
            case Callbacks.ON_FINISH_PURCHASE: OnFinishPurchase?.Invoke(param); break;
            case Callbacks.ON_CREDENTIAL_STATUS: OnCredentialStatus?.Invoke(param); break;
            // Without a purchase handler, but with a listener for retries, both outcomes go to
            // that listener. Otherwise the guard fails and the default case finds OnPurchase
            // through SlotOf.
            case Callbacks.ON_PURCHASE or Callbacks.ON_PURCHASE_FAIL when OnPurchase is null && OnRetryPurchase is not null:
                ZLUtils.LogWarning($"call OnRetryPurchase for iOS. param:{param}");
                OnRetryPurchase(param);
                break;
            default:
                // IsKnown tells an empty slot from an unknown method: the first is passed over in
                // silence by InvokeCallback, the second is logged.
                if (SlotOf(method) is var (isKnown, handler) && isKnown) InvokeCallback(method, param, handler);
                else ZLUtils.Log($"Callback handler method : {method}");
                break;
        }
    }

    /// <summary>
    /// Success and failure of an operation share a slot; InvokeCallback tells them apart
    /// afterwards. A new pair of answers needs an arm here, or Dispatch merely logs it.
    /// </summary>
    private (bool IsKnown, ZLEventHandler? Handler) SlotOf(string method) => method switch
    {
        Callbacks.ON_LOGIN or Callbacks.ON_LOGIN_FAIL => (true, OnLogin),
        Callbacks.ON_LOGOUT or Callbacks.ON_LOGOUT_FAIL => (true, OnLogout),
        Callbacks.ON_PURCHASE or Callbacks.ON_PURCHASE_FAIL => (true, OnPurchase),
        Callbacks.ON_RESTORE_COMPLETED_PURCHASES or Callbacks.ON_RESTORE_COMPLETED_PURCHASES_FAIL => (true, OnRestoreCompletedPurchases),
        Callbacks.ON_RESTORE_COMPLETED or Callbacks.ON_RESTORE_COMPLETED_FAIL => (true, OnRestoreCompleted),
        Callbacks.ON_PRICE_LOCALIZATION or Callbacks.ON_PRICE_LOCALIZATION_FAIL => (true, OnPriceLocalization),
        Callbacks.ON_PRICE_LOCALIZATION_CACHE or Callbacks.ON_PRICE_LOCALIZATION_CACHE_FAIL => (true, OnPriceLocalizationCache),
        Callbacks.ON_REQUEST or Callbacks.ON_REQUEST_FAIL => (true, OnRequest),
        Callbacks.ON_CHECK_PUBLISHER_POLICY or Callbacks.ON_CHECK_PUBLISHER_POLICY_FAIL => (true, OnCheckPublisherPolicy),
        Callbacks.ON_CHECK_SUBSCRIPTION_STATUS or Callbacks.ON_CHECK_SUBSCRIPTION_STATUS_FAIL => (true, OnCheckSubscriptionStatus),
        Callbacks.ON_CONFLICT or Callbacks.ON_CONFLICT_FAIL => (true, OnConflict),
        Callbacks.ON_LINK or Callbacks.ON_LINK_FAIL => (true, OnLink),
        Callbacks.ON_UNLINK or Callbacks.ON_UNLINK_FAIL => (true, OnUnlink),
        Callbacks.ON_SWAP or Callbacks.ON_SWAP_FAIL => (true, OnSwap),
        Callbacks.ON_LEAVE or Callbacks.ON_LEAVE_FAIL => (true, OnLeave),
        _ => (false, null),
    };
}
