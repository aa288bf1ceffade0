namespace QvApiModels.Notification;

public enum SystemNotificationType
{
    Maintenance = 0,
    DuplicateLogin = 1,
    MetaDataUpdated = 2,
}
