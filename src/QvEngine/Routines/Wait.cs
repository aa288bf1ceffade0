namespace QvEngine.Routines;

/// <summary>What a routine can yield. A wait object may be kept and yielded again, by one routine at a time.</summary>
public abstract class Wait
{
    /// <summary>Until all updates, animations and late updates of this frame are done.</summary>
    public static Wait EndOfFrame { get; } = new EndOfFrameWait();

    /// <summary>So many seconds of game time.</summary>
    public static Wait Seconds(float seconds) => new SecondsWait(seconds, false);

    /// <summary>So many seconds whatever the speed of the game.</summary>
    public static Wait RealSeconds(float seconds) => new SecondsWait(seconds, true);

    /// <summary>Until the condition holds, tested once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    internal virtual void Begin() { }

    internal abstract bool IsOver();

    private sealed class EndOfFrameWait : Wait
    {
        internal override bool IsOver() => true;
    }

    private sealed class SecondsWait(float seconds, bool real) : Wait
    {
        private double _end;

        private double Now => real ? Time.UnscaledNow : Time.Now;

        internal override void Begin() => _end = Now + seconds - 1e-6;

        internal override bool IsOver() => Now >= _end;
    }

    private sealed class ConditionWait(Func<bool> condition) : Wait
    {
        internal override bool IsOver() => condition();
    }
}
