using Game.Shell;
using QvEngine;

namespace Game.Tests;

/// <summary>Gives every test a fresh engine with the built content, and collects what the engine reports.</summary>
public abstract class PackageTest : IDisposable
{
    protected PackageTest()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        Chance.Seed(1);
        Log.Written += Remember;
    }

    protected List<string> Errors { get; } = [];

    protected List<string> Warnings { get; } = [];

    public virtual void Dispose()
    {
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
