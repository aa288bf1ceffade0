namespace QvEngine;

/// <summary>Where the engine and the game report. Errors of components, routines and tasks end here and the game goes on.</summary>
public static class Log
{
    /// <summary>Every line as it comes, on the thread that wrote it. The console writer listens here, and so do tests and the debug console.</summary>
    public static event Action<LogLevel, string>? Written;

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    public static void Error(string where, Exception error) => Write(LogLevel.Error, $"{where}: {error}");

    internal static void Error(Component component, string hook, Exception error) =>
        Write(LogLevel.Error, $"{component.GetType().Name}.{hook} on {component.GameObject}: {error}");

    private static void Write(LogLevel level, string message) => Written?.Invoke(level, message);
}
