using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace QvSdk.Tests.Support;

/// <summary>All that any test has logged, at the most talkative level. Tests look for words of their own in it.</summary>
internal static class TestLog
{
    private static readonly ConcurrentQueue<string> Lines = [];

    public static string Text => string.Join('\n', Lines);

    [ModuleInitializer]
    internal static void Listen()
    {
        Logger.Create(LogLevel.TRACE);
        Logger.Output = (_, line) => Lines.Enqueue(line);
    }
}
