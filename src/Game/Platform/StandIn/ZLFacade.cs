using System.Globalization;
using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Storage;
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.StandIn;

/// <summary>
/// Stands in for the platform of a phone, inside this program: accounts, a store, alarms and consents that live on this computer alone.
/// It speaks the platform's protocol, answers every call that has a handler once, in a later frame, and tells the player plainly that no
/// money moves and that nothing is sent to anybody.
/// </summary>
internal sealed partial class ZLFacade : IZLFacade
{
    /// <summary>Longer answers go over the bridge in pieces.</summary>
    private const int LongestMessage = 4000;

    private const string MainOwner = "main";

    private readonly KeptFile<DeviceRecord> _device = DeviceRecord.Open();

    private DeviceRecord Device => _device.Value;

    public object? Call(string method, params object?[] arguments) => method switch
    {
        "initialize" => WaitForAlarm(),
        "setProperties" => null,
        "openCustomerCenter" => ShowPage("Help"),
        "openTermsAndPolicy" => ShowPage("Terms"),
        "openPrivacyPolicy" or "openPersonalPolicy" => ShowPage("Privacy"),

        "loginByFirebaseAuth" => SignIn(Text(arguments, 0), Text(arguments, 1)),
        "autoLoginWithFirebaseAuth" => SignInAgain(Text(arguments, 0)),
        "loginByGamePlayIdGuest" or "loginByGlobalGuest" => SignIn(Text(arguments, 0), GuestProvider),
        "loginByGamePlayIdGuestCache" => SignInFromCache(Text(arguments, 0)),
        "linkSNSWithFirebaseAuth" => Link(Text(arguments, 0), Text(arguments, 1)),
        "unlinkSNSFromAuth" => Unlink(Text(arguments, 0), Text(arguments, 1)),
        "logoutByFirebaseAuth" or "logoutWithGooglePlay" => SignOut(Text(arguments, 0)),
        "LogoutByProviderSNS" => SignOut(""),
        "makeRoom" => MakeRoom(),
        "leaveMember" => Leave(Text(arguments, 0)),
        "LoginByProviderSNS" or "swapMemberGuestToSNS" or "checkOldMember" => Refuse(Text(arguments, 0), Callbacks.ON_LOGIN_FAIL),
        "ConflictCheck" => Refuse(Text(arguments, 0), Callbacks.ON_CONFLICT_FAIL),
        "firebaseMemberForSwap" => Refuse(Text(arguments, 0), Callbacks.ON_SWAP_FAIL),
        "checkInspection" => Answer(
            MainOwner, Callbacks.ON_INSPECTION, Success(new Dictionary<string, object?> { ["kill_app"] = "N", ["result_code"] = "0", ["inspection"] = "N" })),

        "purchase" => Purchase(Text(arguments, 0), arguments.Length > 1 ? arguments[1] as string ?? "" : ""),
        "purchaseSub" => false,
        "finishPurchase" => Finish(Text(arguments, 0)),
        "finishPurchaseWithToken" => Finish(Text(arguments, 0)),
        "retryUnfinishedPurchase" => ListUnfinished(Text(arguments, 0)),
        "getPriceLocalization" => TellPrices(MainOwner, Callbacks.ON_PRICE_LOCALIZATION, (string[])arguments[0]!),
        "getPriceLocalizationSubs" => TellPrices(MainOwner, Callbacks.ON_PRICE_LOCALIZATION, []),
        "getPriceLocalizationCache" => TellPrices(Text(arguments, 2), Callbacks.ON_PRICE_LOCALIZATION_CACHE, (string[])arguments[0]!),
        "checkSubscriptionStatus" => Refuse(Text(arguments, 0), Callbacks.ON_CHECK_SUBSCRIPTION_STATUS_FAIL),
        "registerpromotion" or "unregisterpromotion" => null,

        "setPublisherPolicy" => Change(device => device.AgreesToPolicy = (bool)arguments[0]!),
        "setAdvertisePolicy" or "setAdvertisePolicyLocal" => Change(device => (device.WantsNews, device.WantsNewsAtNight) = ((bool)arguments[0]!, (bool)arguments[1]!)),
        "isPrivacyPolicy" or "isMobileService" => Device.AgreesToPolicy,
        "isAdvertiseTerm" => Device.WantsNews,
        "isAdvertiseNightTerm" => Device.WantsNewsAtNight,
        "checkPublisherPolicy" => Answer(Text(arguments, 0), Device.AgreesToPolicy ? Callbacks.ON_CHECK_PUBLISHER_POLICY : Callbacks.ON_CHECK_PUBLISHER_POLICY_FAIL, Success(null)),
        "request" => Request(Text(arguments, 0), Text(arguments, 5)),

        "isPushAllow" => Device.AllowsPush,
        "setPushAllow" => Change(device => device.AllowsPush = (bool)arguments[0]!),
        "isLocalPushAllow" => Device.AllowsAlarms,
        "setLocalPushAllow" => Change(device => device.AllowsAlarms = (bool)arguments[0]!),
        "registerAlarm" => SetAlarm((int)arguments[0]!, (long)arguments[1]!, Text(arguments, 2)),
        "cancelAlarm" => CancelAlarms(alarm => alarm.Id == (int)arguments[0]!),
        "cancelAllAlarm" => CancelAlarms(static _ => true),
        "checkScheduleExactAlarms" or "hasPermission" => true,
        "requestScheduleExactAlarm" => null,
        "grantPermissions" => Answer(Text(arguments, 0), Callbacks.ON_GRANT_PERMISSIONS, Success(null)),
        "setPushGroup" => SetPushGroup(Text(arguments, 0), Text(arguments, 2)),
        "getPushGroup" => Answer(Text(arguments, 0), Callbacks.ON_PUSH_GROUP, Success(Device.PushGroup)),

        "logTrackingEvent" or "sendelk" or "sendDownloadLog" or "setUserIdAndProperties" or "eventTracking" => Track(method, arguments),
        "getAdvertisingID" => Device.AdvertisingId,
        "checkNetworkStatus" => NativeUtil.Instance.IsOnline() ? 1 : 0,
        _ => throw new MissingMethodException(nameof(ZLFacade), method),
    };

    private static string Text(object?[] arguments, int index) => (string?)arguments[index] ?? "";

    private static Dictionary<string, object?> Success(object? value) => new() { ["value"] = value, ["response_code"] = (int)ResponseCode.SUCCESS };

    private static Dictionary<string, object?> Failure(ResponseCode response, string code, string message, params (string Key, object? Value)[] more)
    {
        var value = new Dictionary<string, object?> { ["result_code"] = code, ["result_msg"] = message };
        foreach (var (key, detail) in more) value[key] = detail;
        return new Dictionary<string, object?> { ["value"] = value, ["response_code"] = (int)response };
    }

    /// <summary>Says that this platform does not offer what was asked for.</summary>
    private static object? Refuse(string id, string method) =>
        Answer(id, method, Failure(ResponseCode.LOGIC_FAIL, ((int)ErrorCode.API_ERR_REQ_WRONG).ToString(CultureInfo.InvariantCulture), nameof(ErrorCode.API_ERR_REQ_WRONG)));

    /// <summary>Sends an answer in the next frame, so that no caller hears it before its call returns.</summary>
    private static object? Answer(string owner, string method, Dictionary<string, object?> answer)
    {
        string param = JSON.ToJson(answer);
        MainThread.Run(() => Send(owner, method, param));
        return null;
    }

    private static void Send(string owner, string method, string param)
    {
        var target = ZLPlugController.Instance.GameObject;
        if (param.Length <= LongestMessage)
        {
            target.Send(nameof(ZLPlugController.OnEvent), $"{owner}|{method}|{param}");
            return;
        }

        int count = (param.Length + LongestMessage - 1) / LongestMessage;
        for (int i = 0; i < count; i++)
        {
            string chunk = param.Substring(i * LongestMessage, Math.Min(LongestMessage, param.Length - (i * LongestMessage)));
            target.Send(nameof(ZLPlugController.OnEvent2), string.Create(CultureInfo.InvariantCulture, $"{owner}|{method}|{i + 1}|{count}|{chunk}"));
        }
    }

    private object? Change(Action<DeviceRecord> change)
    {
        change(Device);
        _device.Save();
        return null;
    }

    private object? SetPushGroup(string id, string group)
    {
        Change(device => device.PushGroup = group);
        return Answer(id, Callbacks.ON_PUSH_GROUP, Success(group));
    }

    /// <summary>Of the platform's own server only the look-up of a country is here.</summary>
    private static object? Request(string path, string id) => path == "/geoip/country/code/info"
        ? Answer(id, Callbacks.ON_REQUEST, new Dictionary<string, object?> { ["value"] = NativeUtil.Nation, ["path"] = path, ["response_code"] = (int)ResponseCode.SUCCESS })
        : Refuse(id, Callbacks.ON_REQUEST_FAIL);

    private static object? Track(string method, object?[] arguments)
    {
        ServiceLog.Write("platform", method, arguments);
        return null;
    }

    /// <summary>The platform's own pages: sheets with a text, which tell the game when they are closed.</summary>
    private static object? ShowPage(string name)
    {
        PlatformSheet.Open(
            "Platform/Page",
            sheet => sheet.Say($"Platform_{name}_Title", $"Platform_{name}_Text"),
            static _ => Answer(MainOwner, Callbacks.ON_VIEW_CLOSE, Success(null)));
        return true;
    }
}
