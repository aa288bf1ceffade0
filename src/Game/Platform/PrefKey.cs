namespace Game.Platform;

/// <summary>Under which names the state of the sign-in is kept.</summary>
public static class PrefKey
{
    public const string UserID = "USER_ID";
    public const string NamelessAt = "NamelessAt";
    public const string SnsProvider = "SnsProvider";
    public const string AgreePolicy = "AgreePolicy";
    public const string ConnectedServer = "ConnectedServer";
    public const string SendLoginDate = "SendLoginDate";
    public const string SelectLiveServer = "SelectLiveServer";
    public const string SigninWithApple = "SigninWithApple";
}
