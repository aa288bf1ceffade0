namespace QvSdk.Tamo.Extensions;

/// <summary>Gets at what really went wrong in a task.</summary>
public static class TamoExceptionExtension
{
    /// <summary>The first cause that is no aggregate, or null.</summary>
    public static Exception? InnerException(this AggregateException aggregate) =>
        aggregate.InnerException is AggregateException inner ? InnerException(inner) : aggregate.InnerException;
}
