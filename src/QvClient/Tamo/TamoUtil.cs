using System.Diagnostics;
using System.Reflection;

namespace QvSdk.Tamo;

/// <summary>What program this is and where it runs.</summary>
public static class TamoUtil
{
    public static string AppVer { get; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "";

    public static string Platform { get; } = OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    /// <summary>There is no editor to run in; a debugger is the nearest thing.</summary>
    public static bool IsEditor => Debugger.IsAttached;
}
