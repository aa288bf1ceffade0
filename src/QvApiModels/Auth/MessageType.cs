namespace QvApiModels.Auth;

/// <summary>Why there is a maintenance.</summary>
public enum MessageType
{
    Update = 0,
    Hotfix = 1,
    Service = 2,
}
