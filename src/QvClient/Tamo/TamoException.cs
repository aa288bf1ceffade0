namespace QvSdk.Tamo;

/// <summary>A failure of the base library. Of an aggregate it keeps the cause, not the wrapper.</summary>
public class TamoException : Exception
{
    public TamoException(string message, Exception? cause = null)
        : base(message, cause is AggregateException aggregate ? aggregate.InnerException : cause)
    {
    }

    public TamoException(Exception cause)
        : this(cause.Message, cause)
    {
    }
}
