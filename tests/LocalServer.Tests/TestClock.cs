namespace LocalServer.Tests;

/// <summary>A clock that moves only when a test says so.</summary>
internal sealed class TestClock(DateTimeOffset start) : TimeProvider
{
    private long _ran;

    public DateTimeOffset Now { get; set; } = start;

    public long NowMs => Now.ToUnixTimeMilliseconds();

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => Now;

    public override long GetTimestamp() => _ran;

    /// <summary>As when somebody sets the clock, or the game was closed for so long.</summary>
    public void Advance(TimeSpan span) => Now += span;

    /// <summary>Lets so much time go by in a running game.</summary>
    public void Run(TimeSpan span)
    {
        Now += span;
        _ran += span.Ticks;
    }

    /// <summary>To a time in Unix milliseconds, such as an answer gave.</summary>
    public void MoveTo(long time) => Now = DateTimeOffset.FromUnixTimeMilliseconds(time);
}
