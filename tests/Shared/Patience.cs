using System.Threading.Channels;

namespace Tests.Shared;

/// <summary>Makes a test fail rather than hang, and never because the machine is busy.</summary>
internal static class Patience
{
    public static readonly TimeSpan Long = TimeSpan.FromMinutes(2);

    public static Task<T> Next<T>(this Channel<T> channel) => channel.Reader.ReadAsync().AsTask().WaitAsync(Long);

    /// <summary>Deletes a folder into which a game that was left may still be writing a download.</summary>
    public static void Delete(string folder) => SpinWait.SpinUntil(
        () =>
        {
            try
            {
                Directory.Delete(folder, recursive: true);
            }
            catch (IOException) when (Directory.Exists(folder))
            {
            }

            return !Directory.Exists(folder);
        },
        Long);
}
