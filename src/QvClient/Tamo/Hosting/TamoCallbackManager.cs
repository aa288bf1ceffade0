namespace QvSdk.Tamo.Hosting;

/// <summary>Gives callbacks numbers, for code that can only hand a number and a text back. Callbacks run under the lock, and may call in again.</summary>
public static class TamoCallbackManager
{
    public const uint InitialCallbackId = 1;
    public const uint MaxCallbackId = uint.MaxValue;

    private static readonly Lock SyncLock = new();
    private static readonly Dictionary<uint, Entry> CallbackDictionary = [];
    private static readonly Queue<Action> ScheduledActions = [];

    internal static uint NextCallbackId { get; set; } = InitialCallbackId;

    public static uint AddCallback(bool singleUse, Action<string>? callback)
    {
        if (callback == null)
        {
            throw new TamoException("Can't add a null Message Callback.");
        }

        lock (SyncLock)
        {
            uint id = NextCallbackId;
            NextCallbackId = id + 1 == MaxCallbackId ? InitialCallbackId : id + 1;
            CallbackDictionary.Add(id, new Entry(callback, singleUse));
            return id;
        }
    }

    public static void ExecuteCallback(uint id, string payload)
    {
        lock (SyncLock)
        {
            Use(id)?.Invoke(payload);
        }
    }

    /// <summary>Keeps the call for <see cref="ExecutePendingCallbacks"/>.</summary>
    public static void Schedule(uint id, string payload)
    {
        lock (SyncLock)
        {
            if (Use(id) is { } callback)
            {
                ScheduledActions.Enqueue(() => callback(payload));
            }
        }
    }

    /// <summary>If a callback throws, those after it wait for the next time.</summary>
    public static void ExecutePendingCallbacks()
    {
        lock (SyncLock)
        {
            while (ScheduledActions.TryDequeue(out Action? action))
            {
                action();
            }
        }
    }

    public static void Remove(uint id)
    {
        lock (SyncLock)
        {
            if (!CallbackDictionary.Remove(id))
            {
                throw new TamoException($"Callback with id {id} does not exist and can't be removed");
            }
        }
    }

    private static Action<string>? Use(uint id)
    {
        if (CallbackDictionary.TryGetValue(id, out Entry? entry) && entry.SingleUse)
        {
            CallbackDictionary.Remove(id);
        }

        return entry?.Callback;
    }

    private sealed record Entry(Action<string> Callback, bool SingleUse);
}
