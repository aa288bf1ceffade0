using System.Diagnostics;

namespace QvEngine.Layouts;

/// <summary>What a long piece of work may take of each frame. It asks now and then whether its share is used up, and goes on in the next frame.</summary>
internal sealed class FrameShare
{
    // About a frame: less would make the work longer, more would be seen.
    private const double Milliseconds = 14;

    private long _start = Stopwatch.GetTimestamp();

    public bool IsUsedUp => Stopwatch.GetElapsedTime(_start).TotalMilliseconds > Milliseconds;

    public async ValueTask Renew()
    {
        await Task.Yield();
        _start = Stopwatch.GetTimestamp();
    }
}
