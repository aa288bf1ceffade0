/*
 * Gathers the setup values of the platform, with their types kept, and writes them as one JSON
 * object. The constructor puts in the application's identity and a starting 0 for several numbers;
 * the chained setters then replace or remove entries through Set. Build returns the stored entries
 * whose keys stand in Order, in that order, and ToJSON serializes that result. The identity can
 * only be given to the constructor, as no setter exists for it.
 */
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.Bridge;

/// <summary>Collects the properties with which the platform is set up. They hold the application's secrets: never log them.</summary>
public sealed class PropertyBuilder
{
    /// <summary>
    /// Also the filter for what leaves the builder: a key that is stored but not listed here does
    /// not reach Build's result. A new property that is to be sent needs an entry, and only one, as
    /// a repeated key would make ToDictionary throw.
    /// </summary>
    private static readonly string[] Order =
    [
        Properties.APP_ID, Properties.APP_KEY, Properties.APP_SECRET,
        Properties.DISPLAY_SDK_VERSION, Properties.REQUEST_TIMEOUT, Properties.REQUIRE_AGE_VERIFICATION, Properties.ENABLE_CAMERA_GALLERY_PROFILE,
        Properties.OLD_POLICY, Properties.SHARE_UDID, Properties.IS_DSA, Properties.USE_URLSESSION, Properties.INSPECTION_ALERT,
        Properties.FIREBASE_AUTH_USE, Properties.USE_ANALYTICS, Properties.IOS_USE_FACEBOOK_AD_TRACKING, Properties.TARGET_SERVER,
        Properties.LOG_LEVEL, Properties.USE_RETRY_UNFINISHED_PURCHASE_ONLOGIN, Properties.EXTRA_SESSION_INFO,
        Properties.EXTERNAL_PLATFORM_SESSION_ID, Properties.EXTERNAL_PLATFORM_CODE, Properties.EXTERNAL_ACCESS_TOKEN, Properties.EXTERNAL_NICKNAME,
        Properties.EXTERNAL_PROFILE_IMG_URL, Properties.ALLOW_VM, Properties.ANDROID_TARGET_MARKET, Properties.ANDROID_ONESTORE_APPLICATION_ID,
        Properties.ANDROID_SCREEN_ORIENTATION, Properties.ANDROID_CSBOARD_ORIENTATION, Properties.USE_IMEI,
    ];

    /// <summary>
    /// Values stay int, bool or string, so that the JSON holds real numbers and flags, such as 0
    /// and true, instead of quoted text.
    /// </summary>
    private readonly Dictionary<string, object?> _values;

    public PropertyBuilder()
        : this(0, null, null)
    {
    }

    /// <summary>
    /// These entries do not pass through Set, so a null key or secret stays in the map and is
    /// written as null in the JSON. The zeros are sent unless a setter changes them; by the enums
    /// they mean DEBUG, KAKAO, GOOGLEPLAY and LANDSCAPE, while TargetServer has no name for 0.
    /// </summary>
    public PropertyBuilder(int appId, string? appKey, string? appSecret) => _values = new Dictionary<string, object?>
    {
        [Properties.APP_ID] = appId,
        [Properties.APP_KEY] = appKey,
        [Properties.APP_SECRET] = appSecret,
        [Properties.TARGET_SERVER] = 0,
        [Properties.LOG_LEVEL] = 0,
        [Properties.EXTERNAL_PLATFORM_CODE] = 0,
        [Properties.ANDROID_TARGET_MARKET] = 0,
        [Properties.ANDROID_SCREEN_ORIENTATION] = 0,
        [Properties.ANDROID_CSBOARD_ORIENTATION] = 0,
    };

    public PropertyBuilder DisplaySdkVersion(bool value) => Set(Properties.DISPLAY_SDK_VERSION, value);

    /// <summary>
    /// Only switches something on or off; no duration can be given here.
    /// </summary>
    public PropertyBuilder RequestTimeout(bool value) => Set(Properties.REQUEST_TIMEOUT, value);

    public PropertyBuilder RequireAgeVerification(bool value) => Set(Properties.REQUIRE_AGE_VERIFICATION, value);

    public PropertyBuilder EnableCameraGalleryProfile(bool value) => Set(Properties.ENABLE_CAMERA_GALLERY_PROFILE, value);

    public PropertyBuilder AllowOldPolicy(bool value) => Set(Properties.OLD_POLICY, value);

    public PropertyBuilder ShareUdid(bool value) => Set(Properties.SHARE_UDID, value);

    public PropertyBuilder IS_DSA(bool value) => Set(Properties.IS_DSA, value);

    public PropertyBuilder USE_Urlsession(bool value) => Set(Properties.USE_URLSESSION, value);

    public PropertyBuilder OpenInspectionAlert(bool value) => Set(Properties.INSPECTION_ALERT, value);

    public PropertyBuilder FirebaseAuthUse(bool value) => Set(Properties.FIREBASE_AUTH_USE, value);

    public PropertyBuilder UseAnalytics(bool value) => Set(Properties.USE_ANALYTICS, value);

    public PropertyBuilder UseFacebookADTracking(bool value) => Set(Properties.IOS_USE_FACEBOOK_AD_TRACKING, value);

    /// <summary>
    /// Sends the number, so VESK_LIVE goes out as 4.
    /// </summary>
    public PropertyBuilder TargetServer(TargetServer value) => Set(Properties.TARGET_SERVER, (int)value);

    public PropertyBuilder LogLevel(LogLevel value) => Set(Properties.LOG_LEVEL, (int)value);

    public PropertyBuilder UseRetryUnfinishedPurchaseOnLogin(bool value) => Set(Properties.USE_RETRY_UNFINISHED_PURCHASE_ONLOGIN, value);

    /// <summary>
    /// Set removes a key only for null, so an empty text is turned into null first.
    /// ExtraSessionInfo("") thus takes back an earlier value.
    /// </summary>
    public PropertyBuilder ExtraSessionInfo(string value) => Set(Properties.EXTRA_SESSION_INFO, string.IsNullOrEmpty(value) ? null : value);

    public PropertyBuilder ExternalPlatformSessionId(string value) => Set(Properties.EXTERNAL_PLATFORM_SESSION_ID, string.IsNullOrEmpty(value) ? null : value);

    /// <summary>
    /// NONE removes the key, the starting 0 included. Without this case -1 would be sent; without
    /// any call, 0 is sent.
    /// </summary>
    public PropertyBuilder ExternalPlatformCode(PlatformCode value) => Set(Properties.EXTERNAL_PLATFORM_CODE, value == PlatformCode.NONE ? null : (int)value);

    public PropertyBuilder ExternalAccessToken(string value) => Set(Properties.EXTERNAL_ACCESS_TOKEN, string.IsNullOrEmpty(value) ? null : value);

    public PropertyBuilder ExternalNickname(string value) => Set(Properties.EXTERNAL_NICKNAME, string.IsNullOrEmpty(value) ? null : value);

    public PropertyBuilder ExternalProfileImgUrl(string value) => Set(Properties.EXTERNAL_PROFILE_IMG_URL, string.IsNullOrEmpty(value) ? null : value);

    public PropertyBuilder AndroidAllowVm(bool value) => Set(Properties.ALLOW_VM, value);

    public PropertyBuilder AndroidMarket(Android.Market value) => Set(Properties.ANDROID_TARGET_MARKET, (int)value);

    public PropertyBuilder AndroidOnestoreApplicationId(string value) => Set(Properties.ANDROID_ONESTORE_APPLICATION_ID, string.IsNullOrEmpty(value) ? null : value);

    /// <summary>
    /// The play screen and the customer board have separate keys, so setting one orientation leaves
    /// the other at its value.
    /// </summary>
    public PropertyBuilder AndroidScreenOrientation(Android.ScreenOrientation value) => Set(Properties.ANDROID_SCREEN_ORIENTATION, (int)value);

    public PropertyBuilder AndroidCsboardOrientation(Android.ScreenOrientation value) => Set(Properties.ANDROID_CSBOARD_ORIENTATION, (int)value);

    public PropertyBuilder AndroidUseImei(bool value) => Set(Properties.USE_IMEI, value);

    // What only other platforms ask for is kept, and never sent from here.
    public PropertyBuilder IOSUseNewPurchase(bool value) => Set(nameof(IOSUseNewPurchase), value);

    /// <summary>
    /// The key is the method's own name, which is not in Order, and that is what keeps the value
    /// out of Build.
    /// </summary>
    public PropertyBuilder iOSPurchaseVersion(iOS.PurchaseVersion value) => Set(nameof(iOSPurchaseVersion), (int)value);

    /// <summary>
    /// Joined flags become one number: LANDSCAPELEFT | LANDSCAPERIGHT is stored as 12.
    /// </summary>
    public PropertyBuilder iOSScreenOrientation(iOS.SupportedScreenOrientation value) => Set(nameof(iOSScreenOrientation), (int)value);

    public PropertyBuilder iOSCsboardOrientation(iOS.SupportedScreenOrientation value) => Set(nameof(iOSCsboardOrientation), (int)value);

    public PropertyBuilder WsaAppVersion(string value) => Set(nameof(WsaAppVersion), value);

    /// <summary>
    /// ContainsKey asks for the key and not for a value, so an entry that the constructor set to
    /// null is passed on too. The dictionary is new on each call.
    /// </summary>
    public Dictionary<string, object?> Build() => Order.Where(_values.ContainsKey).ToDictionary(static key => key, key => _values[key]);

    public string ToJSON() => JSON.ToJson(Build());

    /// <summary>
    /// Null means "take the key out"; false and 0 are values like others and are stored.
    /// </summary>
    private PropertyBuilder Set(string key, object? value)
    {
        if (value is null) _values.Remove(key);
        else _values[key] = value;
        return this;
    }
}
