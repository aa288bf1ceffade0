namespace QvEngine.Platform;

/// <summary>
/// Turns real time into updates: 60 a second whatever the display does. After a stall at most five are made up for and the rest is
/// dropped, or a slow machine would never get out of it.
/// </summary>
public sealed class FramePacer
{
    /// <summary>So many updates may pass between two pictures.</summary>
    internal const int MostAtOnce = 5;

    private double _owed;

    /// <summary>How many updates are due after so many real seconds.</summary>
    public int Take(double elapsed)
    {
        // A hair's breadth early counts as on time, or a display of exactly 60 pictures would now and then get none and then two.
        _owed += Math.Max(0, elapsed) * 60;
        int due = (int)(_owed + 0.05);
        if (due <= MostAtOnce)
        {
            _owed -= due;
            return due;
        }

        _owed = 0;
        return MostAtOnce;
    }

    /// <summary>Real seconds until the next update is due.</summary>
    public double Remaining => Math.Max(0, (1 - _owed) / 60);
}
