namespace QvApiModels.Notification;

/// <summary>Says how the payload of a system message is to be read.</summary>
public enum SystemNotificationType
{
    Maintenance = 0,
    DuplicateLogin = 1,
    MetaDataUpdated = 2,
}
