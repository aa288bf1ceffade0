namespace Game.Platform;

/// <summary>Under which names the client ids of the providers are kept.</summary>
public static class SnsCIDKey
{
    public const string PlaygameCID = "PLAYGAME_CID";
    public const string GamegenterCID = "GAMECENTER_CID";
    public const string FacebookCID = "FB_CID";
    public const string AppleCID = "APPLE_CID";

    /// <summary>Stored values have this spelling.</summary>
    public const string GuestCID = "GUSET_CID";
}
