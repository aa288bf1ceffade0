using System.Runtime.CompilerServices;

namespace QvEngine.Routines;

/// <summary>What a routine can yield, and an async method can await. A wait object may be kept and used again, by one of them at a time.</summary>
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

    /// <summary>So many updates; 1 is the next frame.</summary>
    public static Wait Frames(int count) => new FramesWait(count);

    /// <summary>Waits in an async method, which then goes on where the frame steps its routines.</summary>
    /// <param name="cancel">Cancels the task in place of that; <see cref="Component.Lifetime"/> does so when a component is gone.</param>
    public Task AsTask(CancellationToken cancel = default) => TaskWaits.Add(this, cancel);

    /// <summary>Lets <c>await Wait.Seconds(1)</c> be written.</summary>
    public TaskAwaiter GetAwaiter() => AsTask().GetAwaiter();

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

    private sealed class FramesWait(int count) : Wait
    {
        private long _end;

        internal override void Begin() => _end = Time.Frame + count;

        internal override bool IsOver() => Time.Frame >= _end;
    }

    private sealed class ConditionWait(Func<bool> condition) : Wait
    {
        internal override bool IsOver() => condition();
    }
}
