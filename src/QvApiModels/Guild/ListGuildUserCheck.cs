namespace QvApiModels.Guild;

/// <summary>Whether a member is online.</summary>
public sealed class ListGuildUserCheck
{
    public long UserId;
    public bool IsLogin;
}
