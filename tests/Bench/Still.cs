using QvEngine;
using QvEngine.Platform;

namespace Bench;

/// <summary>Lets a page stand in the game's own loop, and measures the processor's part.</summary>
internal sealed class Still : Component
{
    public const string PaintsAll = "BENCH_PAINTS_ALL";

    private const int WarmUpFrames = 120;
    private const int Frames = 300;

    private readonly bool _paintsAll = Environment.GetEnvironmentVariable(PaintsAll) is not null;
    private int _frame;
    private TimeSpan _begin;
    private long _beginTicks;

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (_paintsAll && GameLoop.Window is { } window) window.Repaint();
        if (++_frame == WarmUpFrames) (_begin, _beginTicks) = (Environment.CpuUsage.TotalTime, Environment.TickCount64);
        if (_frame != WarmUpFrames + Frames) return;
        WindowBench.Report((Environment.CpuUsage.TotalTime - _begin).TotalMilliseconds / (Environment.TickCount64 - _beginTicks) * 100);
        GameLoop.End();
    }
}
