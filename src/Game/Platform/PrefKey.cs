using Game.Services.Network;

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

    /// <summary>The name for what each server has its own of. At home it is the key itself.</summary>
    public static string Here(string key) => ServerLink.Stranger is { } server ? $"{key}@{server}" : key;
}
