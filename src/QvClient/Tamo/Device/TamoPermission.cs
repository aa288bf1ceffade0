namespace QvSdk.Tamo.Device;

/// <summary>Leads the player to where the system lets them grant permissions.</summary>
public static class TamoPermission
{
    public static void OpenSettings() => TamoPlatform.Instance.OpenPermissionSettings();
}
