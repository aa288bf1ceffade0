using System.Text.Json;
using Game.Services.Texts;
using QvApiModels.Auth;
using QvApiModels.Json;
using QvApiModels.Notification;
using QvEngine;

namespace Game.Features.Chat;

/// <content>What the server calls out to everybody, and to this session alone.</content>
public sealed partial class ChatManager
{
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
        Log.Info($"The server closes from {maintenance.StartDt} to {maintenance.EndDt}");
        Game.MaintenanceManager.SetTime(maintenance);
        Game.MaintenanceManager.ReserveIntroMove(maintenance.StartDt);
    }

    private static void OnNotice(bool isForAll, SystemNotification? notice)
    {
        switch (notice?.NotiType)
        {
            case SystemNotificationType.MetaDataUpdated when isForAll:
                Game.GameDataModifyManager.SetTime();
                break;
            case SystemNotificationType.DuplicateLogin when !isForAll:
                Game.PopupManager.OpenSystemPopupOnTop(LocalText.GetSystemString("SYS_MSG_DUPLICATE_LOGIN"), Game.Restart);
                break;
        }
    }
}
