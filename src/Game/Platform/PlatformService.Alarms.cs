/*
 * Turns the time until a game event into an alarm on the device, or removes the alarm that stands
 * under that number. The Add methods supply a number, a text key and, for expeditions, a slot;
 * SetAlarm weighs them against the player's settings and passes on to RegisterAlarm or
 * CancelAlarm, which hand over to the bridge. The settings are read at the moment of the Add call.
 */
using Game.Platform.Bridge;
using Game.Services.Texts;
using QvEngine;

namespace Game.Platform;

/// <content>Alarms that the device keeps: the energy is full, the expedition is back, a season opens.</content>
public sealed partial class PlatformService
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
        Log.Info(Name($"ZL::CancelAlarm : {alarmId}"));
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

    /// <summary>
    /// Judges the local hour at which the alarm would go off, not the present one: at 21:30 an
    /// interval of 3,600,000 leads to 22:30, which is outside, as DayEnds itself no longer counts.
    /// </summary>
    private static bool IsByDay(long intervalTime) => DateTime.Now.AddMilliseconds(intervalTime).Hour is >= DayBegins and < DayEnds;

    private void SetAlarm(int type, long intervalTime, string contentKey, int slot = 0)
    {
        // The hour matters only to players who have not agreed to messages at night. The switch is
        // looked up by type without the slot.
        bool isWanted = intervalTime > 0 && IsAdvertiseTerm() && (IsAdvertiseNightTerm() || IsByDay(intervalTime)) && IsLocalPushAllow() && HasUserAllowedLocalPushType(type);
        if (!isWanted)
        {
            // Returning alone would leave an alarm from an earlier call to go off. The slot must
            // be added as in registering: expedition slot 2 is 5003.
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

    /// <summary>The alarms of the game. An expedition's is the number of its slot further on.</summary>
    public static class AlarmId
    {
        public const int ALARM_CAMPAIGN_MAX_AP = 1001;
        public const int ALARM_LEAGUEWAR_OPEN = 2001;
        public const int ALARM_GUILDRAID_START = 3001;
        public const int ALARM_SKYISLAND_EVENT_OPEN = 4001;
        public const int ALARM_EXPEDITION_RETURN = 5001;
        public const int ALARM_CHALLENGETOWER_OPEN = 6001;

        /// <summary>
        /// CancelAllAlarm knows only these numbers, so a new alarm or a slot beyond 2 has to be
        /// entered here too.
        /// </summary>
        internal static readonly int[] All =
        [
            ALARM_CAMPAIGN_MAX_AP, ALARM_LEAGUEWAR_OPEN, ALARM_GUILDRAID_START, ALARM_SKYISLAND_EVENT_OPEN,
            ALARM_EXPEDITION_RETURN, ALARM_EXPEDITION_RETURN + 1, ALARM_EXPEDITION_RETURN + 2, ALARM_CHALLENGETOWER_OPEN,
        ];
    }
}
