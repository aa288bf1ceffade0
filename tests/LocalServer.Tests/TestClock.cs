namespace LocalServer.Tests;

/// <summary>A clock that moves only when a test says so.</summary>
internal sealed class TestClock(DateTimeOffset start) : TimeProvider
{
    public DateTimeOffset Now { get; set; } = start;

    public long NowMs => Now.ToUnixTimeMilliseconds();

    public override DateTimeOffset GetUtcNow() => Now;

    public void Advance(TimeSpan span) => Now += span;

    /// <summary>To a time in Unix milliseconds, such as an answer gave.</summary>
    public void MoveTo(long time) => Now = DateTimeOffset.FromUnixTimeMilliseconds(time);
}
