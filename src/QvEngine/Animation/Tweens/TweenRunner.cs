namespace QvEngine.Animation.Tweens;

/// <summary>Moves all tweens once a frame, in the order in which they were made.</summary>
internal static class TweenRunner
{
    private static readonly List<Tween> Running = [];

    /// <summary>Whether the tweens' part of the frame is under way.</summary>
    public static bool IsMoving { get; private set; }

    public static void Add(Tween tween)
    {
        if (tween.IsListed) return;
        tween.IsListed = true;
        Running.Add(tween);
    }

    public static void KillAll(object target, bool completes)
    {
        for (int i = 0; i < Running.Count; i++)
            if (ReferenceEquals(Running[i].Target, target) || ReferenceEquals(Running[i].Owner, target)) Running[i].Kill(completes);
    }

    public static void RunFrame()
    {
        // One that is made now has its turn in the next frame.
        int count = Running.Count;
        int kept = 0;
        IsMoving = true;
        for (int i = 0; i < count; i++)
        {
            var tween = Running[i];
            if (Move(tween)) Running[kept++] = tween;
            else tween.IsListed = false;
        }

        IsMoving = false;
        if (kept < count) Running.RemoveRange(kept, count - kept);
    }

    public static void Reset() => Running.Clear();

    /// <summary>False: it needs no more frames.</summary>
    private static bool Move(Tween tween)
    {
        if (tween.IsPart || tween.IsOver()) return false;
        if (tween.Owner is { IsDestroyed: true })
        {
            tween.Kill();
            return false;
        }

        try
        {
            tween.Advance();
        }
        catch (Exception error)
        {
            Log.Error($"Tween of {tween.Target}", error);
            tween.Kill();
        }

        return !tween.IsOver();
    }
}
