namespace LocalServer;

/// <summary>What the game's clock and the machine's showed at one moment, in Unix milliseconds.</summary>
internal readonly record struct ClockReading(long Game, long Machine)
{
    public DateTimeOffset Now => DateTimeOffset.FromUnixTimeMilliseconds(Game);
}
