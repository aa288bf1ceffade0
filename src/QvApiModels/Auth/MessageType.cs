namespace QvApiModels.Auth;

public enum MessageType
{
    Update = 0,
    Hotfix = 1,
    Service = 2,
}
