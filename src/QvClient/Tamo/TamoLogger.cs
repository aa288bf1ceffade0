namespace QvSdk.Tamo;

/// <summary>The base library's log. It has a level of its own, and writes to the same place as the client's.</summary>
public static class TamoLogger
{
    private const string Prefix = "[Tamo] ";

    public delegate void LogWriteHandler(Level level, string message);

    /// <summary>A higher level lets more through.</summary>
    public enum Level
    {
        Never = -99,
        Error = -2,
        Warn = -1,
        Info = 0,
        Debug = 1,
        Any = 99,
    }

    public static Level LogLevel { get; set; }

    /// <summary>A second listener, which gets exceptions without their stack.</summary>
    public static LogWriteHandler? Write { get; set; }

    public static void Debug(string message) => Emit(Level.Debug, QvSdk.LogLevel.DEBUG, message);

    public static void Info(string message) => Emit(Level.Info, QvSdk.LogLevel.INFO, message);

    public static void Warn(string message) => Emit(Level.Warn, QvSdk.LogLevel.WARN, message);

    public static void Warn(Exception error) => Emit(Level.Warn, QvSdk.LogLevel.WARN, error.Message, $"{Prefix}{error.Message}, {error}");

    public static void Error(string message) => Emit(Level.Error, QvSdk.LogLevel.ERROR, message);

    public static void Error(Exception error) => Emit(Level.Error, QvSdk.LogLevel.ERROR, error.Message, error.ToString());

    private static void Emit(Level level, LogLevel outputLevel, string message, string? fullText = null)
    {
        if (LogLevel >= level)
        {
            Logger.Output(outputLevel, fullText ?? Prefix + message);
            Write?.Invoke(level, Prefix + message);
        }
    }
}
