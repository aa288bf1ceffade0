using System.Globalization;
using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Storage;
using QvSdk.Util;

namespace Game.Platform.StandIn;

/// <summary>
/// Where everything goes that a phone's game would tell analytics, attribution and crash services, and what the game and its platform say of
/// their work: one file of the player. Nothing leaves this computer. May be called from any thread.
/// </summary>
public static class ServiceLog
{
    private const string FileName = "services.log";
    private const long LongestFile = 1_000_000;

    private static readonly Lock Turn = new();

    /// <summary>The first line takes many times as long as the next. This one goes nowhere.</summary>
    internal static void Prepare() => Secrets.Mask(LineOf("", "", [""]));

    /// <summary>Writes who would hear of it, what happened, and its details. A line that cannot be written is given up.</summary>
    public static void Write(string service, string what, params object?[] details)
    {
        string line = LineOf(service, what, details);
        lock (Turn)
            try
            {
                string path = PlayerFiles.PathOf(FileName);
                if (new FileInfo(path) is { Exists: true, Length: > LongestFile }) File.Move(path, path + ".old", overwrite: true);
                using var file = PlayerFiles.Append(FileName);
                file.WriteLine(Secrets.Mask(line));
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"{FileName} cannot be written: {fault.Message}");
            }
    }

    private static string LineOf(string service, string what, object?[] details)
    {
        string time = DateTimeOffset.Now.ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture);
        return $"{time} {service} {what} {(details.Length == 0 ? "" : JSON.ToJson(details))}".ReplaceLineEndings("\\n").TrimEnd();
    }
}
