/*
 * Sends log entries and tracked events to the platform and asks it about the device. Tracking
 * calls go out through Tell without a handler, after the user id or event has been checked where
 * one is required. Questions return at once through Ask, and HasPermissions asks once for each
 * permission. GrantPermissions is answered later, through a registered id. Both permission methods
 * build the platform's names with NameOf.
 */
using System.Globalization;
using Permission = Game.Platform.Bridge.Constants.Android.Permission;

namespace Game.Platform.Bridge;

/// <content>Logging, the tracking of events, and questions about the device.</content>
public sealed partial class ZLPlugController
{
    private const string PermissionPrefix = "android.permission.";

    public void LogTrackingEvent(string category, string action)
    {
        ZLUtils.Log($"ZL::logTrackingEvent category:{category}");
        Tell("logTrackingEvent", category, action);
    }

    public void SendELK(string type, string jsonParam)
    {
        ZLUtils.Log($"ZL::SendELK log : {jsonParam}");
        Tell("sendelk", type, jsonParam);
    }

    public void SendDownloadLog(string app_version, int status, int file_count, int file_size, string jsonParam)
    {
        ZLUtils.Log($"ZL::SendELK Download log: {jsonParam}");
        Tell("sendDownloadLog", app_version, status, file_count, file_size, jsonParam);
    }

    /// <exception cref="ArgumentException">There is no user id.</exception>
    public void SetUserIdAndProperties(string userId, Dictionary<string, string>? userProperties)
    {
        // Checked first, so that a missing id neither changes the properties nor reaches the
        // platform.
        if (string.IsNullOrEmpty(userId)) throw new ArgumentException("userId or Firebase Instance null", nameof(userId));
        userProperties ??= [];
        // The properties passed in must not hold an appId yet: Add throws on a key that is already
        // there, before anything is sent.
        userProperties.Add("appId", ZorlaPlusSettings.ZorlaAppId.ToString(CultureInfo.InvariantCulture));
        ZLUtils.Log($"ZL::SetUserIdAndProperties : {userId}");
        // The platform gets a copy, so later changes to the caller's dictionary do not reach it.
        Tell("setUserIdAndProperties", userId, new Dictionary<string, string>(userProperties));
    }

    /// <exception cref="ArgumentException">The event has no name or no parameter.</exception>
    public void EventTracking(string eventName, Dictionary<string, string> eventParam)
    {
        // An event without parameters is refused just like one without a name.
        if (string.IsNullOrEmpty(eventName) || eventParam.Count == 0) throw new ArgumentException("eventName or eventParam or Firebase Instance null", nameof(eventName));
        ZLUtils.Log($"ZL::EventTracking : {eventName}");
        Tell("eventTracking", eventName, new Dictionary<string, string>(eventParam));
    }

    public string GetAdvertisingID()
    {
        ZLUtils.Log("ZL::getAdvertisingID");
        return Ask<string>("getAdvertisingID");
    }

    /// <summary>
    /// Several permissions travel as one text joined by colons, such as
    /// "android.permission.A:android.permission.B", after the id.
    /// </summary>
    public void GrantPermissions(List<Permission> permissions, ZLEventHandler handler) =>
        Tell("grantPermissions", RegisterCallback(handler), string.Join(':', permissions.Select(NameOf)));

    /// <summary>Those of the permissions that are missing, in the same order.</summary>
    public List<Permission> HasPermissions(List<Permission> permissions) =>
        permissions.FindAll(static permission => !Ask<bool>("hasPermission", NameOf(permission)));

    public int CheckNetworkStatus()
    {
        ZLUtils.Log("ZL::CheckNetworkStatus");
        // The platform's number is returned as it comes, without a check of its range.
        return Ask<int>("checkNetworkStatus");
    }

    /// <summary>
    /// Appends the permission's own text, so a value that prints as CAMERA gives
    /// "android.permission.CAMERA". Renaming a value would change what the platform is asked for.
    /// </summary>
    private static string NameOf(Permission permission) => PermissionPrefix + permission;
}
