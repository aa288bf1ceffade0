namespace App;

/// <summary>The machine's clock for a server that shows a town: it goes ahead by the battles that were passed over on the way there.</summary>
internal sealed class ShowingClock : TimeProvider
{
    private long _ahead;

    public void Pass(TimeSpan time) => Interlocked.Add(ref _ahead, time.Ticks);

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + TimeSpan.FromTicks(Interlocked.Read(ref _ahead));
}
