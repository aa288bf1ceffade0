using LocalServer.Storage;

namespace LocalServer;

/// <summary>
/// The game's time. It is the machine's, except that it never runs backwards: when the machine's clock is set back, the game goes on from
/// where it was, so that no day or season pays twice. Part of the time in which nobody plays is then left out, until the two meet again. A clock
/// that was far ahead is another matter, see <see cref="FalseDate"/>.
/// </summary>
internal sealed class GameClock(TimeProvider machine, ClockReading last)
{
    private const int ShareLeftOut = 4;
    private readonly Lock _reading = new();
    private ClockReading _last = last;
    private long _lastTick;
    private bool _isRunning;

    public ClockReading Read()
    {
        lock (_reading)
        {
            long now = machine.GetUtcNow().ToUnixTimeMilliseconds();
            bool isSetBack = now < _last.Machine;
            long ahead = _last.Game - _last.Machine, ran = TimeSinceLastReading(), passed = isSetBack ? ran : now - _last.Machine;
            long beforeLeap = passed > FalseDate.FarAhead ? _last.Machine : _last.BeforeLeap;
            long counted = _isRunning ? passed : passed - (passed / ShareLeftOut);
            (_isRunning, _lastTick) = (true, machine.GetTimestamp());

            // A leap over most of the game's lead is the machine's clock being put right, and brings the two together again. Time that was played is no leap.
            return _last = new ClockReading(Math.Max(now, !isSetBack && passed - ran >= ahead / 2 ? _last.Game : _last.Game + counted), now, beforeLeap);
        }
    }

    /// <summary>A battle that goes on has taken its time, whatever the machine's clock was set to meanwhile.</summary>
    private long TimeSinceLastReading() => _isRunning ? (long)machine.GetElapsedTime(_lastTick).TotalMilliseconds : 0;
}
