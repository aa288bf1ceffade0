using System.Text.Json;
using Game.Platform.Bridge;
using QvEngine;
using QvSdk.Util;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>One of the things that the platform offers. What it needs of the others it asks the service for, as everybody does.</summary>
internal abstract class PlatformPart(PlatformService platform)
{
    protected static ZLPlugController Bridge => ZLPlugController.Instance;

    protected PlatformService Platform { get; } = platform;

    protected IPlatformHost Host => Platform.Host;

    /// <summary>Writes to the log without tokens and receipts.</summary>
    protected static void Say(string text) => Log.Info(Secrets.Mask(text));

    /// <summary>Reads an answer of the platform. One that is no JSON at all counts as an empty one, so that whoever waits is answered.</summary>
    protected static T Read<T>(string msg) where T : class, new()
    {
        try
        {
            return (T)JSON.FromJson(msg, typeof(T));
        }
        catch (JsonException fault)
        {
            Log.Error($"The platform's answer is no {typeof(T).Name}: {fault.Message}");
            return new T();
        }
    }

    /// <summary>Reports a failure of which the player need not know.</summary>
    protected void ReportQuietly(string msg) => Platform.ProcessVeskError(Read<VeskFailCallback>(msg), false);
}
