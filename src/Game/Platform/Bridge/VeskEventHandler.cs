namespace Game.Platform.Bridge;

/// <summary>Who hears a result that has a type of its own. The bridge itself only passes on texts.</summary>
public sealed class VeskEventHandler<T>(Action<T> successTask, Action<Exception> failTask)
{
    public Action<T> SuccessTask { get; } = successTask;

    public Action<Exception> FailTask { get; } = failTask;
}
