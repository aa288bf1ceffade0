namespace QvEngine.Platform;

/// <summary>
/// Keeps the window's last picture while the game passes through screens on its way to another one, so that they do not flash by. The game goes
/// on behind it. A way that takes its time is seen again before anybody would take the game for stuck.
/// </summary>
public sealed class PictureHold : IDisposable
{
    /// <summary>How many seconds it may take at most to read a scene or a story for the first time.</summary>
    public const double FirstReading = 1.5;

    private static readonly List<PictureHold> Open = [];

    private readonly double _until;

    private PictureHold(double until) => _until = until;

    /// <summary>Whether the window still shows what was there before.</summary>
    public static bool IsAnyOpen => Open.Exists(static hold => Time.UnscaledNow < hold._until);

    /// <summary>Holds the picture until the result is disposed.</summary>
    /// <param name="mostSeconds">After which it is seen again how the game goes on.</param>
    public static PictureHold Begin(double mostSeconds = 0.3)
    {
        Open.RemoveAll(static hold => Time.UnscaledNow >= hold._until);
        var hold = new PictureHold(Time.UnscaledNow + mostSeconds);
        Open.Add(hold);
        return hold;
    }

    public void Dispose() => Open.Remove(this);
}
