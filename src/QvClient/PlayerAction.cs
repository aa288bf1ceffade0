namespace QvSdk;

/// <summary>
/// One thing that the player does, however often it must be sent. Everything that is called within <see cref="Run{T}"/> carries the action's
/// id; running the same action again is a retry, and the server answers what it has already carried out as it did the first time.
/// </summary>
public sealed class PlayerAction
{
    private static readonly AsyncLocal<Attempt?> Running = new();
    private readonly string _id = NewId();

    /// <summary>Whether it has called what can change something at the server.</summary>
    public bool HasActed { get; private set; }

    /// <param name="calls">Makes the same calls in the same order each time.</param>
    public async Task<T> Run<T>(Func<Task<T>> calls)
    {
        // An async method hands back to its caller what it found here, so the action ends with it.
        Running.Value = new Attempt(this);
        return await calls();
    }

    /// <inheritdoc cref="Run{T}"/>
    public async Task Run(Func<Task> calls)
    {
        Running.Value = new Attempt(this);
        await calls();
    }

    /// <summary>The id for the next call that changes something. One outside any action is an action of its own.</summary>
    internal static string NextCallId() => Running.Value?.NextCallId() ?? NewId();

    private static string NewId() => Guid.NewGuid().ToString();

    /// <summary>Counts the calls, because an action may call the same endpoint several times.</summary>
    private sealed class Attempt(PlayerAction action)
    {
        private int _calls;

        public string NextCallId()
        {
            action.HasActed = true;
            return $"{action._id}.{Interlocked.Increment(ref _calls)}";
        }
    }
}
