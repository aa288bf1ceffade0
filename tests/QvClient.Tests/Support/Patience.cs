using System.Threading.Channels;

namespace QvSdk.Tests.Support;

/// <summary>Makes a test fail rather than hang, and never because the machine is busy.</summary>
internal static class Patience
{
    public static readonly TimeSpan Long = TimeSpan.FromMinutes(1);

    public static Task<T> Next<T>(this Channel<T> channel) => channel.Reader.ReadAsync().AsTask().WaitAsync(Long);
}
