using System.Diagnostics;

namespace QvEngine.Layouts;

/// <summary>What a long piece of work may take of each frame. It asks now and then whether its share is used up, and goes on in the next frame.</summary>
/// <param name="milliseconds">Its share.</param>
internal sealed class FrameShare(double milliseconds)
{
    /// <summary>About a frame, for what the player waits for: less would make the work longer, more would be seen.</summary>
    public const double Whole = 14;

    /// <summary>For what nobody waits for: the frame still comes in time.</summary>
    public const double Rest = 3;

    private long _start = Stopwatch.GetTimestamp();

    public bool IsUsedUp => Stopwatch.GetElapsedTime(_start).TotalMilliseconds > milliseconds;

    public async ValueTask Renew()
    {
        await Task.Yield();
        _start = Stopwatch.GetTimestamp();
    }
}
