/*
 * Keeps one set of settings for the whole process and opens it through static properties. The
 * first access to any of them reads the file through Load, and later ones reuse that object. The
 * properties hold nothing themselves: they read and write the groups inside the shared object, so
 * a change is seen by all callers but is not written to the file. IsValid and GetBaseUrl work from
 * the present values at each call and therefore follow such changes.
 */
using QvEngine;
using static Game.Platform.Bridge.Constants;
using LogLevel = Game.Platform.Bridge.Constants.LogLevel;

namespace Game.Platform.Bridge;

/// <summary>
/// Who the application is for the platform and the services around it, from the packaged file of the same name. Without the file all
/// have their defaults. Keys and secrets in it are those of the deployment: they are passed on and never logged.
/// </summary>
public sealed partial class ZorlaPlusSettings
{
    private const string FilePath = "Config/ZorlaPlusSettings.json";

    private static ZorlaPlusSettings? _instance;

    /// <summary>
    /// Loads on first use and keeps the result, defaults included, so a file that was absent or
    /// unreadable then is not tried again. The check and the assignment are not one atomic step.
    /// </summary>
    public static ZorlaPlusSettings Instance => _instance ??= Load();

    /// <summary>
    /// The setters of whole groups replace the object that the single-value properties below write
    /// into. Setting ZorlaAppId to 5 and then assigning a new ZorlaPlus here brings the id back to
    /// 0, so assign the group first and its single values afterwards.
    /// </summary>
    public static ZorlaPlus ZorlaPlusProperty { get => Instance.zorlaPlus; set => Instance.zorlaPlus = value; }
    public static Push PushProperty { get => Instance.push; set => Instance.push = value; }
    public static AndroidGroup AndroidProperty { get => Instance.android; set => Instance.android = value; }
    public static IosGroup iOSProperty { get => Instance.ios; set => Instance.ios = value; }
    public static WSA WSAProperty { get => Instance.wsa; set => Instance.wsa = value; }
    public static Windows WindowsProperty { get => Instance.windows; set => Instance.windows = value; }
    public static Facebook FacebookProperty { get => Instance.facebook; set => Instance.facebook = value; }
    public static DSA Dsa { get => Instance.dsa; set => Instance.dsa = value; }
    public static TargetServer TargetServer { get => Instance.targetServer; set => Instance.targetServer = value; }
    public static LogLevel LogLevel { get => Instance.logLevel; set => Instance.logLevel = value; }
    /// <summary>
    /// Stays 0 until the file or a caller sets it, and IsValid refuses anything below 1.
    /// </summary>
    public static int ZorlaAppId { get => Instance.zorlaPlus.appId; set => Instance.zorlaPlus.appId = value; }
    public static string ZorlaAppKey { get => Instance.zorlaPlus.appKey; set => Instance.zorlaPlus.appKey = value; }
    public static string ZorlaAppSecret { get => Instance.zorlaPlus.appSecret; set => Instance.zorlaPlus.appSecret = value; }
    public static bool SupportGoogleGame { get => Instance.googleGame.support; set => Instance.googleGame.support = value; }
    public static string GoogleGameAppId { get => Instance.googleGame.appId; set => Instance.googleGame.appId = value; }
    /// <summary>
    /// Lives in the push group, apart from FirebaseSenderId in fcmpush; setting one leaves the
    /// other as it was.
    /// </summary>
    public static string GcmSenderId { get => Instance.push.gcmSenderId; set => Instance.push.gcmSenderId = value; }
    public static bool FirebaseAuthUse { get => Instance.fbauth.FirebaseAuthUse; set => Instance.fbauth.FirebaseAuthUse = value; }
    public static string FacebookAppId { get => Instance.facebook.appId; set => Instance.facebook.appId = value; }
    public static string FacebookClientToken { get => Instance.facebook.clientToken; set => Instance.facebook.clientToken = value; }
    public static string GoogleGidClientId { get => Instance.google.IosGidClientId; set => Instance.google.IosGidClientId = value; }
    public static string FirebaseAppId { get => Instance.fcmpush.firebaseAppId; set => Instance.fcmpush.firebaseAppId = value; }
    public static string FirebaseSenderId { get => Instance.fcmpush.firebaseSenderId; set => Instance.fcmpush.firebaseSenderId = value; }
    public static Android.Market AndroidMarket { get => Instance.android.market; set => Instance.android.market = value; }
    public static Android.ScreenOrientation AndroidScreenOrientation { get => Instance.android.screenOrientation; set => Instance.android.screenOrientation = value; }
    public static Android.ScreenOrientation AndroidCSBoardOrientation { get => Instance.android.csboardOrientation; set => Instance.android.csboardOrientation = value; }
    public static iOS.SupportedScreenOrientation iOSScreenOrientation { get => Instance.ios.screenOrientation; set => Instance.ios.screenOrientation = value; }
    public static iOS.SupportedScreenOrientation iOSCSBoardOrientation { get => Instance.ios.csboardOrientation; set => Instance.ios.csboardOrientation = value; }
    public static iOS.PurchaseVersion iOSPurchaseVersion { get => Instance.ios.purchaseVersion; set => Instance.ios.purchaseVersion = value; }
    public static bool iOSAnalytics { get => Instance.ios.Analytics; set => Instance.ios.Analytics = value; }
    public static string iOSAnalyticsDescription { get => Instance.ios.Description; set => Instance.ios.Description = value; }
    public static string WsaAppVersion { get => Instance.wsa.appVersion; set => Instance.wsa.appVersion = value; }
    public static int WindowsBrowserHeight { get => Instance.windows.browserHeight; set => Instance.windows.browserHeight = value; }
    public static int WindowsBrowserWidth { get => Instance.windows.browserWidth; set => Instance.windows.browserWidth = value; }

    /// <summary>Addresses outside the game. An empty one means that there is no such page or service.</summary>
    public static Addresses Hosts => Instance.hosts;

    public static AdUnits Adverts => Instance.adverts;

    public static Sponsorship Sponsors => Instance.sponsors;

    /// <summary>Names the first thing that is missing in the log.</summary>
    public static bool IsValid()
    {
        // Checks in the order ID, Key, Secret and stops at the first gap. With id 0 and an empty
        // key only "ID" is logged, and the key is named once the id is there. Null counts as
        // missing, just as an empty text does.
        string? missing = ZorlaAppId < 1 ? "ID" : string.IsNullOrEmpty(ZorlaAppKey) ? "Key" : string.IsNullOrEmpty(ZorlaAppSecret) ? "Secret" : null;
        if (missing is not null) Log.Error($"You didn't specify a ZorlaPlus App {missing}.");
        return missing is null;
    }

    /// <summary>The platform's server for requests, or nothing when none is known.</summary>
    public static string GetBaseUrl()
    {
        // The server and the DSA switch together choose one of four hosts: VESK_QA with useDsa on
        // gives QaGlobal, with it off QaRegional. Any other server gives an empty host. In the
        // tuple TargetServer is the property, in the patterns it is the enum.
        string host = (TargetServer, Dsa.useDsa) switch
        {
            (TargetServer.VESK_LIVE, false) => Hosts.LiveRegional,
            (TargetServer.VESK_LIVE, true) => Hosts.LiveGlobal,
            (TargetServer.VESK_QA, false) => Hosts.QaRegional,
            (TargetServer.VESK_QA, true) => Hosts.QaGlobal,
            _ => "",
        };
        // A host that is not configured must give an empty text, as callers could not tell an
        // address without a host from a usable one. The setting holds the bare host, since scheme
        // and path are added here.
        return host == "" ? "" : $"https://{host}/api";
    }

    private static ZorlaPlusSettings Load()
    {
        try
        {
            // When ReadText gives null the cast is skipped and the defaults at the end are
            // returned, without a word in the log.
            if (Resources.ReadText(FilePath) is { } text) return (ZorlaPlusSettings)JSON.FromJson(text, typeof(ZorlaPlusSettings));
        }
        catch (System.Text.Json.JsonException fault)
        {
            // Malformed JSON costs all settings, not just the broken entry, but the game still
            // starts with the defaults. Other exceptions pass through to whoever touched Instance
            // first.
            Log.Error($"{FilePath} is no settings file: {fault.Message}");
        }

        return new ZorlaPlusSettings();
    }
}
