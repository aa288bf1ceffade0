namespace QvApiModels.Notification;

/// <summary>A message on the broadcast topic or a personal one. The maintenance topic carries a bare maintenance record instead.</summary>
public sealed class SystemNotification
{
    public const string NotificationTopicMaintenance = "qv-system.maintenance";
    public const string NotificationTopicBroadcast = "qv-system.broadcast";

    public SystemNotificationType NotiType { get; set; }

    /// <summary>The time of a table update, a maintenance record, or nothing.</summary>
    public object? Payload { get; set; }

    /// <summary>The topic that only one session hears. It holds the session id, so keep it out of logs.</summary>
    public static string NotificationTopicPersonal(string? sessionId) => "qv-system.user.session." + sessionId;
}
