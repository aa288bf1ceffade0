namespace QvCore.Puzzle.Common;

/// <summary>Marks unexpected states in the core and its presentation. The calls do nothing; whoever needs reports gives the puzzle system a callback.</summary>
public static class QVPuzzleDebug
{
    public static void Log(string message) { }

    public static void LogFormat(string format, params object?[] args) { }

    public static void LogWarning(string message) { }

    public static void LogWarningFormat(string format, params object?[] args) { }

    public static void LogError(string message) { }

    public static void LogErrorFormat(string format, params object?[] args) { }
}
