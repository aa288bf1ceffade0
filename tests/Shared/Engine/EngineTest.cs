/*
 * Resets the shared frame loop before and after each test, and sorts logged errors and warnings
 * into lists that derived tests can inspect.
 */
using QvEngine;

namespace Tests.Shared;

/// <summary>Gives every test a fresh engine and collects what the engine reports.</summary>
public abstract class EngineTest : IDisposable
{
    protected EngineTest()
    {
        FrameLoop.Reset();
        Log.Written += Remember;
    }

    protected List<string> Errors { get; } = [];

    protected List<string> Warnings { get; } = [];

    public virtual void Dispose()
    {
        // The event outlives the test; still subscribed, this object would go on collecting
        // messages of later ones.
        Log.Written -= Remember;
        FrameLoop.Reset();
        GC.SuppressFinalize(this);
    }

    protected static void Step(int frames)
    {
        for (int i = 0; i < frames; i++) FrameLoop.Step();
    }

    private void Remember(LogLevel level, string message)
    {
        if (level == LogLevel.Error) Errors.Add(message);
        if (level == LogLevel.Warning) Warnings.Add(message);
    }
}
