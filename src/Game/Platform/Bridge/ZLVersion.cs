namespace Game.Platform.Bridge;

/// <summary>Which edition of the platform's interface the bridge speaks.</summary>
public static class ZLVersion
{
    public const string VERSION = "1.8";
    public const string RELEASE_DATE = "161220";
}
