using System.Collections.Concurrent;

namespace Game.Platform.StandIn;

/// <summary>Writes reports, with the last traces before them, into the <see cref="ServiceLog"/>. May be called from any thread.</summary>
internal static class CrashReporter
{
    private const int TracesKept = 32;

    private static readonly ConcurrentDictionary<string, string> Keys = new();
    private static readonly ConcurrentQueue<string> Traces = new();
    private static int _isWatching;

    public static string UserId { get; set; } = "";

    /// <summary>Reports whatever ends the program. Once is enough.</summary>
    public static void Watch()
    {
        if (Interlocked.Exchange(ref _isWatching, 1) == 0)
            AppDomain.CurrentDomain.UnhandledException += static (_, end) => Report("crash", end.ExceptionObject.ToString() ?? "");
    }

    public static void SetCustomKey(string key, string value) => Keys[key] = value;

    public static void Log(string message)
    {
        Traces.Enqueue(message);
        if (Traces.Count > TracesKept) Traces.TryDequeue(out _);
    }

    public static void Report(string kind, string message)
    {
        var traces = Traces.ToArray();
        Traces.Clear();
        ServiceLog.Write("crashes", kind, message, UserId, Keys, traces);
    }
}
