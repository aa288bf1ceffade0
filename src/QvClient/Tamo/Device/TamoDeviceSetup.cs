/*
 * Keeps two values as texts in TamoSettings under fixed keys and holds no state itself, so each
 * read asks the settings anew.
 */
using QvSdk.Tamo.Hosting;

namespace QvSdk.Tamo.Device;

/// <summary>Whether, and with what words, a phone build asks for leave to track.</summary>
public static class TamoDeviceSetup
{
    public const string TamoUseIosUserTrackingUsageDescription = "tamo_use_ios_user_tracking_usage_description";
    public const string TamoIosUserTrackingUsageDescription = "tamo_ios_user_tracking_usage_description";

    public static bool UseIosUserTrackingUsageDescription
    {
        // Null from the settings counts as false; a text other than "true" or "false", in whatever
        // case, throws a FormatException.
        get => bool.Parse(TamoSettings.Get(TamoUseIosUserTrackingUsageDescription) ?? bool.FalseString);
        set => TamoSettings.Set(TamoUseIosUserTrackingUsageDescription, value.ToString());
    }

    public static string? IosUserTrackingUsageDescription
    {
        // Has no fallback, unlike the switch above, so callers must allow for null.
        get => TamoSettings.Get(TamoIosUserTrackingUsageDescription);
        set => TamoSettings.Set(TamoIosUserTrackingUsageDescription, value);
    }
}
