namespace QvSdk.Tamo.Device;

/// <summary>The platform that this build runs on.</summary>
public static class TamoPlatform
{
    public static TamoMobilePlatform Instance { get; } = new();
}
