namespace Game.Shell.Debugging;

/// <summary>A message of the log, as the console keeps and exports it.</summary>
public readonly record struct DebugData(QVDebugType Type, string String, string StackTrace)
{
    /// <summary>What follows the first line tells where it happened.</summary>
    public static DebugData Of(QVDebugType type, string line)
    {
        int end = line.IndexOf('\n', StringComparison.Ordinal);
        return end < 0 ? new DebugData(type, line, "") : new DebugData(type, line[..end].TrimEnd(), line[(end + 1)..]);
    }
}
