using System.Threading.Channels;

namespace Tests.Shared;

/// <summary>Makes a test fail rather than hang, and never because the machine is busy.</summary>
internal static class Patience
{
    public static readonly TimeSpan Long = TimeSpan.FromMinutes(2);

    public static Task<T> Next<T>(this Channel<T> channel) => channel.Reader.ReadAsync().AsTask().WaitAsync(Long);
}
