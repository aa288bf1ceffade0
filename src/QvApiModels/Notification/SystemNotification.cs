namespace QvApiModels.Notification;

public sealed class SystemNotification
{
    public const string NotificationTopicMaintenance = "qv-system.maintenance";
    public const string NotificationTopicBroadcast = "qv-system.broadcast";

    public SystemNotificationType NotiType { get; set; }
    public object? Payload { get; set; }

    /// <summary>The topic that only one session hears. It holds the session id, so keep it out of logs.</summary>
    public static string NotificationTopicPersonal(string? sessionId) => "qv-system.user.session." + sessionId;
}
