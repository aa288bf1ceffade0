using System.Globalization;
using Game.Platform.Bridge;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Storage;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>Alarms that the device keeps, such as when the energy is full, and which messages the player lets through.</summary>
internal sealed class Alarms(PlatformService platform) : PlatformPart(platform)
{
    private const int DayBegins = 8;
    private const int DayEnds = 22;

    public void RegisterAlarm(int alarmId, long intervalTime, string jsonMessage)
    {
        Log.Info("ZL::RegisterAlarm");
        Bridge.RegisterAlarm(alarmId, intervalTime, jsonMessage);
    }

    public void CancelAlarm(int alarmId)
    {
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"ZL::CancelAlarm : {alarmId}"));
        Bridge.CancelAlarm(alarmId);
    }

    public void CancelAllAlarm()
    {
        Log.Info("ZL::CancelAllAlarm");
        foreach (int id in AlarmId.All) CancelAlarm(id);
    }

    // The time until the event is in milliseconds. What is due already, or not wanted, cancels the alarm.
    public void AddCampaignMaxAPAlarm(long intervalTime) => SetAlarm(AlarmId.ALARM_CAMPAIGN_MAX_AP, intervalTime, "Push_Msg_AP_Max");

    /// <summary>All expeditions share one switch.</summary>
    public void AddExpeditionReturnAlarm(int slot, long intervalTime) => SetAlarm(AlarmId.ALARM_EXPEDITION_RETURN, intervalTime, "Push_Msg_Expedition_Complete", slot);

    public void AddLeagueWarOpenAlarm(long intervalTime) => SetAlarm(AlarmId.ALARM_LEAGUEWAR_OPEN, intervalTime, "Push_Msg_League_War_New_Season");

    public void AddSkyIslandOpenAlarm(long intervalTime) => SetAlarm(AlarmId.ALARM_SKYISLAND_EVENT_OPEN, intervalTime, "Push_Msg_Sky_Island_Open_Curse");

    public void AddGuildRaidOpenAlarm(long intervalTime) => SetAlarm(AlarmId.ALARM_GUILDRAID_START, intervalTime, "Push_Msg_Guild_Raid_Open");

    public void AddChallengeTowerOpenAlarm(long intervalTime) => SetAlarm(AlarmId.ALARM_CHALLENGETOWER_OPEN, intervalTime, "Push_Msg_Tower_New_Season");

    private static bool IsByDay(long intervalTime) => DateTime.UtcNow.AddMilliseconds(intervalTime).ToLocalTime().Hour is >= DayBegins and < DayEnds;

    private void SetAlarm(int type, long intervalTime, string contentKey, int slot = 0)
    {
        bool isWanted = intervalTime > 0
            && Platform.IsAdvertiseTerm() && (Platform.IsAdvertiseNightTerm() || IsByDay(intervalTime))
            && IsLocalPushAllow() && HasUserAllowedLocalPushType(type);
        if (!isWanted)
        {
            CancelAlarm(type + slot);
            return;
        }

        string message = JSON.ToJson(new Dictionary<string, string>
        {
            ["type"] = "game",
            ["title"] = LocalText.GetString("Push_Msg_Title"),
            ["content"] = LocalText.GetString(contentKey),
        });
        RegisterAlarm(type + slot, intervalTime, message);
    }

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

    /// <summary>Messages from outside are let through; what the player agreed to is asked for separately.</summary>
    public void InitializeFCM() => SetPushAllow(true);

    private string SwitchOf(int alarmId) => string.Create(CultureInfo.InvariantCulture, $"LocalPush_{Host.UserId}_{alarmId}");
}
