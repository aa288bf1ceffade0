namespace QvSdk;

/// <summary>The client's log, one for the whole program. The first client fixes its level; until then only warnings and errors pass.</summary>
public sealed class Logger
{
    private static Logger? _instance;

    private Logger(LogLevel level) => Level = level;

    public static Logger? Instance => _instance;

    /// <summary>Where the lines go. The game puts its own log here.</summary>
    public static Action<LogLevel, string> Output { get; set; } = (_, message) => Console.Error.WriteLine(message);

    public LogLevel Level { get; }

    public static Logger Create(LogLevel level) => LazyInitializer.EnsureInitialized(ref _instance, () => new Logger(level));

    public static bool IsLevelEnabled(LogLevel level) => (_instance?.Level ?? LogLevel.WARN) <= level;

    public static void Trace(string message) => Write(LogLevel.TRACE, message);

    public static void Debug(string message) => Write(LogLevel.DEBUG, message);

    public static void Info(string message) => Write(LogLevel.INFO, message);

    public static void Warn(string message) => Write(LogLevel.WARN, message);

    public static void Error(string message) => Write(LogLevel.ERROR, message);

    public static void Fatal(string message) => Write(LogLevel.FATAL, message);

    private static void Write(LogLevel level, string message)
    {
        if (IsLevelEnabled(level))
        {
            Output(level, message);
        }
    }
}
