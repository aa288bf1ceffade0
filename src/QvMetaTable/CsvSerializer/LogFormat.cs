namespace QvMetaTable.CsvSerializer;

/// <summary>A line of the log of a load that goes on after errors, written as JSON.</summary>
internal sealed record LogFormat(string Level, string Message, string ErrorCode, string ExceptionMessage, string ExceptionStackTrace)
{
    public LogFormat(string level, string message, Exception error)
        : this(level, message, error.GetType().Name, error.Message, error.GetType().Name + error.StackTrace)
    {
    }
}
