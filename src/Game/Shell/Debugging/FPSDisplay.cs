using System.Diagnostics;
using System.Globalization;
using QvEngine.Drawing;
using QvEngine.Platform;

namespace Game.Shell.Debugging;

/// <summary>For developers: how long a picture takes by the real clock, from one to the next, and how many that makes in a second.</summary>
public sealed class FPSDisplay : Text
{
    private const double Smoothing = 0.1;
    private const double SecondsPerText = 0.25;

    private long _last;
    private long _written;
    private double _deltaTime;

    protected override void Draw(DrawList list)
    {
        // Without a window pictures come when somebody wants one.
        if (GameLoop.Window is null) return;
        long now = Stopwatch.GetTimestamp();
        if (_last > 0) _deltaTime += (Stopwatch.GetElapsedTime(_last, now).TotalSeconds - _deltaTime) * (_deltaTime > 0 ? Smoothing : 1);
        _last = now;
        if (_deltaTime > 0 && Stopwatch.GetElapsedTime(_written, now).TotalSeconds > SecondsPerText)
        {
            _written = now;
            Value = string.Create(CultureInfo.InvariantCulture, $"{_deltaTime * 1000:0.0} ms ({1 / _deltaTime:0.} fps)");
        }

        base.Draw(list);
    }
}
