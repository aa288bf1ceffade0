/*
 * Turns the server's push notices into actions in the game. Connect calls SubscribeNotices before
 * it starts the notification line, and from then on messages on the three topics go to the public
 * OnNotice. That one picks the JSON shape by topic: a maintenance plan goes to OnMaintenance,
 * anything else to the private OnNotice, which acts by type and by whether the notice went to
 * everybody.
 */
using System.Globalization;
using System.Text.Json;
using Game.Services;
using Game.Services.Texts;
using QvApiModels.Auth;
using QvApiModels.Json;
using QvApiModels.Notification;
using QvEngine;

namespace Game.Features.Chat;

/// <content>What the server calls out to everybody, and to this session alone.</content>
public sealed partial class ChatManager
{
    /// <summary>
    /// The personal topic is built from the session id at the time of the call, so a new session
    /// needs a new subscription.
    /// </summary>
    private void SubscribeNotices() => Notification.SubscribeTopic(
        [
            SystemNotification.NotificationTopicMaintenance,
            SystemNotification.NotificationTopicPersonal(Game.DataManager.SessionId),
            SystemNotification.NotificationTopicBroadcast,
        ],
        OnNotice);

    /// <summary>One that cannot be read changes nothing.</summary>
    public static void OnNotice(string topic, string json)
    {
        // This also covers the payload that the private OnNotice reads as JSON of its own.
        try
        {
            if (topic == SystemNotification.NotificationTopicMaintenance) OnMaintenance(WireJson.Read<Maintenance>(json));
            else OnNotice(topic == SystemNotification.NotificationTopicBroadcast, WireJson.Read<SystemNotification>(json));
        }
        catch (JsonException fault)
        {
            Log.Warning($"A notice of the server cannot be read: {fault.Message}");
        }
    }

    /// <summary>The server will close: the player hears of it, and is back on the title in time.</summary>
    private static void OnMaintenance(Maintenance? maintenance)
    {
        if (maintenance == null) return;
        Log.Warning(Describe(maintenance));
        Game.MaintenanceManager.SetTime(maintenance);
        Game.MaintenanceManager.ReserveIntroMove(maintenance.StartDt);
    }

    private static string Describe(Maintenance maintenance) => string.Create(
        CultureInfo.InvariantCulture,
        $"recv maintenance notification. maintenance: storeType({maintenance.StoreType}), StartDt({Util.ToUtcDateTimeMilliseconds(maintenance.StartDt)}), EndDt({Util.ToUtcDateTimeMilliseconds(maintenance.EndDt)}), MessageType({maintenance.MessageType}), Message({maintenance.Message})");

    /// <summary>
    /// A type counts only on its proper topic: a DuplicateLogin that is broadcast matches no case
    /// and is only logged, as is a null notice.
    /// </summary>
    private static void OnNotice(bool isForAll, SystemNotification? notice)
    {
        // The payload is logged for broadcasts only; for a personal notice its place stays empty.
        Log.Info($"recv {(isForAll ? "broadcast" : "personal")} notification. {notice?.NotiType} {(isForAll ? notice?.Payload : "")}");
        switch (notice?.NotiType)
        {
            // Only written to the log; the closing time is set by the maintenance topic alone.
            case SystemNotificationType.Maintenance when !isForAll && WireJson.Read<Maintenance>($"{notice.Payload}") is { } maintenance:
                Log.Info(Describe(maintenance));
                break;
            case SystemNotificationType.MetaDataUpdated when isForAll:
                Game.GameDataModifyManager.SetTime();
                break;
            case SystemNotificationType.DuplicateLogin when !isForAll:
                Game.PopupManager.OpenSystemPopupOnTop(LocalText.GetSystemString("SYS_MSG_DUPLICATE_LOGIN"), Game.Restart);
                break;
        }
    }
}
