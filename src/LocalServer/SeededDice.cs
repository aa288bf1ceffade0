namespace LocalServer;

/// <summary>
/// The same numbers for the same topic and seeds, on every machine and after every restart. What made-up players do comes from here,
/// so that it need not be stored: <c>new SeededDice("raid damage", userId, day)</c>.
/// </summary>
internal sealed class SeededDice : Dice
{
    private ulong _state;

    public SeededDice(string topic, params ReadOnlySpan<long> seeds)
    {
        foreach (char letter in topic) _state = Mix(_state + letter);
        foreach (long seed in seeds) _state = Mix(_state + (ulong)seed);
    }

    protected override ulong Next() => Mix(_state += 0x9E3779B97F4A7C15);

    private static ulong Mix(ulong bits)
    {
        bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
        return bits ^ (bits >> 31);
    }
}
