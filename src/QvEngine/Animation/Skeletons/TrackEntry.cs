using QvEngine.Routines;

namespace QvEngine.Animation.Skeletons;

/// <summary>
/// An animation that plays, will play or has played on a track of a figure. A routine may wait for it: the wait is over when it is complete,
/// and also when it will never be, because another one took its place or the figure is out of sight.
/// </summary>
public sealed class TrackEntry : Wait
{
    private readonly SkeletonGraphic _owner;

    internal TrackEntry(SkeletonGraphic owner, int track, SkeletonAnimation? animation, bool loops)
    {
        (_owner, Track, Animation, Loops) = (owner, track, animation, loops);
        MixSeconds = owner.MixSeconds;
    }

    /// <summary>It reached its end, for a loop each time.</summary>
    public event Action<TrackEntry>? Completed;

    /// <summary>It left its track: another one took its place, or the track was cleared.</summary>
    public event Action<TrackEntry>? Ended;

    /// <summary>It came to the time of one of its events.</summary>
    public event Action<TrackEntry, SkeletonEvent>? Happened;

    public int Track { get; }

    /// <summary>Null for an empty one, which lets the track fade out.</summary>
    public SkeletonAnimation? Animation { get; }

    public string Name => Animation?.Name ?? "";

    /// <summary>Seconds of one round.</summary>
    public float Length => Animation?.Length ?? MixSeconds;

    public bool Loops { get; set; }

    /// <summary>
    /// Seconds since its start, all rounds counted. It may be set, for example so that a crowd does not nod as one. No float: after days a
    /// frame would be too little for it.
    /// </summary>
    public double Time { get; set; }

    public float TimeScale { get; set; } = 1;

    /// <summary>How long the change from the one before takes.</summary>
    public float MixSeconds { get; set; }

    public TrackBlend Blend { get; set; }

    /// <summary>It was played to its end at least once.</summary>
    public bool IsComplete { get; private set; }

    public bool HasEnded { get; private set; }

    internal TrackEntry? Next { get; set; }

    /// <summary>The time at which the next one takes over.</summary>
    internal double NextAt { get; set; }

    /// <summary>The one before, as long as the change from it goes on.</summary>
    internal TrackEntry? From { get; set; }

    internal float MixTime { get; set; }

    /// <summary>How far the change from the one before has come.</summary>
    internal float Mix => From is null || MixTime >= MixSeconds ? 1 : MixTime / MixSeconds;

    /// <summary>The time within the current round.</summary>
    internal float RoundTime => (float)(!Loops ? Math.Min(Time, Length) : Length > 0 ? Time % Length : 0);

    internal override bool IsOver() => IsComplete || HasEnded || !_owner.IsShown;

    /// <summary>Moves on and reports what was passed. It stops in the middle when a receiver puts something else on the track.</summary>
    internal void Advance(float delta)
    {
        double before = Time;
        Time += delta * TimeScale;
        float length = Length;
        if (length <= 0 || !Loops)
        {
            Report((float)before, (float)Time);
            if (!IsComplete && Time >= length - QvEngine.Time.Tolerance) Complete();
            return;
        }

        float from = (float)(before % length);
        for (float left = (float)(Time - before); left > 0 && !HasEnded;)
        {
            float to = MathF.Min(length, from + left);
            left = to < length ? 0 : left - (length - from);
            Report(from, to);
            if (to >= length) Complete();
            from = 0;
        }
    }

    internal void End()
    {
        HasEnded = true;
        Ended?.Invoke(this);
    }

    /// <summary>An event at the very start belongs to the first step, one at the end to the last.</summary>
    private void Report(float from, float to)
    {
        if (Animation is not { Events: { Count: > 0 } events }) return;
        if (from > 0) from += QvEngine.Time.Tolerance;
        to += QvEngine.Time.Tolerance;
        for (int i = 0; i < events.Count && !HasEnded; i++)
            if ((events[i].Time > from || (from == 0 && events[i].Time == 0)) && events[i].Time <= to)
            {
                Happened?.Invoke(this, events[i]);
                _owner.Report(this, events[i]);
            }
    }

    private void Complete()
    {
        if (HasEnded) return;
        IsComplete = true;
        Completed?.Invoke(this);
    }
}
