namespace QvSdk.Tamo;

/// <summary>A lock that is awaited and may be held across awaits.</summary>
public sealed class TamoAsyncLock
{
    private readonly SemaphoreSlim _semaphore = new(1, 1);

    /// <summary>Disposing the handle frees the lock; doing so twice does not free somebody else's.</summary>
    public async Task<IDisposable> LockAsync()
    {
        await _semaphore.WaitAsync();
        return new Handler(_semaphore);
    }

    private sealed class Handler(SemaphoreSlim semaphore) : IDisposable
    {
        private SemaphoreSlim? _held = semaphore;

        public void Dispose() => Interlocked.Exchange(ref _held, null)?.Release();
    }
}
