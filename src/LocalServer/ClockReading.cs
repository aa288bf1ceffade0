namespace LocalServer;

/// <summary>What the game's clock and the machine's showed at one moment, in Unix milliseconds.</summary>
/// <param name="BeforeLeap">What the machine's showed before it last leapt far ahead: after a long absence, or by mistake.</param>
internal readonly record struct ClockReading(long Game, long Machine, long BeforeLeap)
{
    public DateTimeOffset Now => DateTimeOffset.FromUnixTimeMilliseconds(Game);
}
