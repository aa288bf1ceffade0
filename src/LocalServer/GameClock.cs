namespace LocalServer;

/// <summary>
/// The game's time. It is the machine's, except that it never runs backwards: when the machine's clock is set back, the game goes on from
/// where it was. So no day or season pays twice, and nobody waits for a date that they have once seen by mistake.
/// </summary>
internal sealed class GameClock(TimeProvider machine, ClockReading last)
{
    private readonly Lock _reading = new();
    private ClockReading _last = last;

    public ClockReading Read()
    {
        lock (_reading)
        {
            long now = machine.GetUtcNow().ToUnixTimeMilliseconds();
            long ahead = _last.Game - _last.Machine, passed = Math.Max(0, now - _last.Machine);

            // A leap over most of the game's lead is the machine's clock being put right, and brings the two together again.
            return _last = new ClockReading(passed >= ahead / 2 ? Math.Max(now, _last.Game) : _last.Game + passed, now);
        }
    }
}
