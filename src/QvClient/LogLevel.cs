namespace QvSdk;

/// <summary>How grave a log line is. A logger writes the lines of its own level and above.</summary>
public enum LogLevel
{
    TRACE = 0,
    DEBUG = 1,
    INFO = 2,
    WARN = 3,
    ERROR = 4,
    FATAL = 5,
}
