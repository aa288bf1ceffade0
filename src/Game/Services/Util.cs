using QvEngine;
using QvEngine.Platform;

namespace Game.Services;

/// <summary>Small helpers that the whole game shares, one topic to a file.</summary>
public static partial class Util
{
    public static void ApplicationQuit() => GameLoop.End();

    /// <summary>How many seconds a request that repeats itself waits: longer each time, and never as long as all others do.</summary>
    public static float GetReconnectDelay(int retryCount) => retryCount == 0 ? 0 : MathF.Min(MathF.Pow(2, retryCount) * 1.5f, 60) + Chance.Range(0f, 3f);
}
