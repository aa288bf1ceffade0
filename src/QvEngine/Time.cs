namespace QvEngine;

/// <summary>
/// The frame's clocks. The engine makes 60 updates a second whatever the display does, so a frame always lasts 1/60 s; game time is
/// that times <see cref="Scale"/>. All are constant within a frame.
/// </summary>
public static class Time
{
    /// <summary>Seconds of one update in unscaled time.</summary>
    public const float Step = 1 / 60f;

    /// <summary>A sum of frames may miss the moment that it was meant to reach by less than this.</summary>
    internal const float Tolerance = 0.0001f;

    private static float _scale = 1;

    /// <summary>Speed of game time: 0 stands still, 2 is twice as fast.</summary>
    public static float Scale
    {
        get => _scale;
        set => _scale = Math.Max(0, value);
    }

    /// <summary>Game seconds since the last frame.</summary>
    public static float Delta { get; private set; } = Step;

    /// <summary>Seconds since the last frame, whatever the speed of the game.</summary>
    public static float UnscaledDelta => Step;

    /// <summary>Game seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Seconds of all updates since the start, whatever the speed of the game.</summary>
    public static double UnscaledNow { get; private set; }

    /// <summary>Updates since the start.</summary>
    public static long Frame { get; private set; }

    internal static void Advance()
    {
        Delta = Step * _scale;
        Now += Delta;
        UnscaledNow += Step;
        Frame++;
    }

    internal static void Reset()
    {
        (Scale, Now, UnscaledNow, Frame) = (1, 0, 0, 0);
        Delta = Step;
    }
}
