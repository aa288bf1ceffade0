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
    private bool _isRunning;

    public ClockReading Read()
    {
        lock (_reading)
        {
            long now = machine.GetUtcNow().ToUnixTimeMilliseconds();
            long ahead = _last.Game - _last.Machine, passed = Math.Max(0, now - _last.Machine);
            long beforeLeap = passed > FalseDate.FarAhead ? _last.Machine : _last.BeforeLeap;
            long counted = _isRunning ? passed : passed - (passed / ShareLeftOut);
            _isRunning = true;

            // A leap over most of the game's lead is the machine's clock being put right, and brings the two together again.
            return _last = new ClockReading(Math.Max(now, passed >= ahead / 2 ? _last.Game : _last.Game + counted), now, beforeLeap);
        }
    }
}
