using QvEngine;
using QvEngine.Storage;

namespace Game.Platform;

/// <content>Which messages the player lets through.</content>
public sealed partial class PlatformService
{
    public void SetPushAllow(bool allow)
    {
        Log.Info($"ZL::SetPushAllow - allow: {allow}");
        Bridge.SetPushAllow(allow);
    }

    public bool IsPushAllow()
    {
        bool isAllowed = Bridge.IsPushAllow();
        Log.Info($"ZL::IsPushAllow: {isAllowed}");
        return isAllowed;
    }

    public void SetLocalPushAllow(bool allow)
    {
        Log.Info($"ZL::SetLocalPushAllow - allow: {allow}");
        Bridge.SetLocalPushAllow(allow);
    }

    public bool IsLocalPushAllow()
    {
        bool isAllowed = Bridge.IsLocalPushAllow();
        Log.Info($"ZL::IsLocalPushAllow: {isAllowed}");
        return isAllowed;
    }

    public bool HasUserAllowedLocalContentPush() => Bridge.IsLocalPushAllow();

    public void SetUserAllowedLocalContentPush(bool isOn) => Bridge.SetLocalPushAllow(isOn);

    /// <summary>Whether the player wants this alarm; each game account has its own switches.</summary>
    public bool HasUserAllowedLocalPushType(int alarmId) => HasUserAllowedLocalContentPush() && Preferences.GetInt(SwitchOf(alarmId), 1) == 1;

    public void SetUserAllowedLocalPushType(int alarmId, bool onOff)
    {
        Preferences.SetInt(SwitchOf(alarmId), onOff ? 1 : 0);
        Preferences.Save();
    }

    private string SwitchOf(int alarmId) => Name($"LocalPush_{Host.UserId}_{alarmId}");

    /// <summary>Messages from outside are let through; what the player agreed to is asked for separately.</summary>
    private void InitializeFCM() => SetPushAllow(true);
}
