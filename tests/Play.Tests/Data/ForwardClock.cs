namespace Play.Tests.Data;

/// <summary>A clock that a test can put forward.</summary>
public sealed class ForwardClock : TimeProvider
{
    public TimeSpan Ahead { get; set; }

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Ahead;
}
