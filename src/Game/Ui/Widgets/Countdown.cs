using Game.Services;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>Counts down to a time of the server. It writes only when the seconds change, and ends once. Without a text it is a plain alarm.</summary>
public sealed class Countdown : Component
{
    private const long LeastWaitMs = 10_000;

    [Bind] private Text? _txtTime;

    private Func<TimeSpan, string> _write = Hours;
    private Action? _done;
    private long _endMs;
    private long _shownSeconds;

    public bool IsRunning => _endMs > 0;

    /// <summary>
    /// For a countdown that asks the server at its end. The server's clock may be a little behind, and it may be out of reach: then it is not
    /// asked without a pause.
    /// </summary>
    public static long Soon(long endMs) => Math.Max(endMs, Util.GetCurrentTimeStampMilliseconds() + LeastWaitMs);

    /// <summary>The server's time when so much has passed.</summary>
    public static long After(TimeSpan left) => Util.GetCurrentTimeStampMilliseconds() + (long)left.TotalMilliseconds;

    /// <summary>"02:05:09"; more than a day goes on in hours.</summary>
    public static string Hours(TimeSpan left) => $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";

    /// <summary>"2:05:09", as the arena and the shops write it.</summary>
    public static string PlainHours(TimeSpan left) => $"{(int)left.TotalHours}:{left.Minutes:D2}:{left.Seconds:D2}";

    /// <summary>Takes the place of a countdown that is under way.</summary>
    /// <param name="endMs">Unix milliseconds. 0 counts nothing.</param>
    /// <param name="write">How the time is written; without it as <see cref="Hours"/>.</param>
    public void Begin(long endMs, Action? done = null, Func<TimeSpan, string>? write = null)
    {
        (_endMs, _done, _write, _shownSeconds) = (endMs, done, write ?? Hours, -1);
        if (IsRunning) Tick();
    }

    public void Stop() => (_endMs, _done) = (0, null);

    protected override void OnFrame()
    {
        if (IsRunning) Tick();
    }

    private void Tick()
    {
        var left = Util.GetTimeMs(_endMs);
        long seconds = (long)left.TotalSeconds;
        if (_txtTime != null && seconds != _shownSeconds) _txtTime.Value = _write(TimeSpan.FromSeconds(_shownSeconds = seconds));
        if (left > TimeSpan.Zero) return;
        var done = _done;
        Stop();
        done?.Invoke();
    }
}
