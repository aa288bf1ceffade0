namespace QvApiModels.Guild;

public sealed class ListGuildUserCheck
{
    public long UserId;
    public bool IsLogin;
}
