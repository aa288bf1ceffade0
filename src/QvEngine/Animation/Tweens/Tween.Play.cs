namespace QvEngine.Animation.Tweens;

/// <summary>How a tween runs and ends.</summary>
public abstract partial class Tween
{
    private List<Action>? _waiters;

    /// <summary>Ends all tweens of a target; for an object also those of its components. A sequence has the target of its first part.</summary>
    /// <param name="target">A component, a transform, an object, or what <see cref="SetTarget"/> named.</param>
    /// <param name="completes">Whether they jump to their end before.</param>
    public static void KillAll(object target, bool completes = false) => TweenRunner.KillAll(target, completes);

    /// <summary>Lets a task wait for its end.</summary>
    public new TweenAwaiter GetAwaiter() => new(this);

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    /// <summary>Goes back to the beginning and plays.</summary>
    public void Restart()
    {
        Rewind();
        IsPaused = false;
    }

    /// <summary>Goes back to the beginning and waits there.</summary>
    public void Rewind()
    {
        if (!IsAlive) return;
        Elapsed = 0;
        if (_isStarted) Return();
        IsPaused = true;
        TweenRunner.Add(this);
    }

    /// <summary>Jumps to the end.</summary>
    public void Complete()
    {
        if (!IsAlive || IsComplete) return;
        GoTo(Total);
        if (!IsComplete) Finish();
        if (!IsKept) Kill();
    }

    /// <summary>Ends it where it is, or at its end. Whoever waits for it goes on.</summary>
    public void Kill(bool completes = false)
    {
        if (completes) Complete();
        if (!IsAlive) return;
        IsAlive = false;
        OnOver();
        EndRun();
        Call(_killed);
        Release();
    }

    internal void JoinSequence(Sequence sequence)
    {
        if (IsPart) throw new InvalidOperationException("A tween can belong to one sequence only.");
        IsPart = IsKept = true;
        _sequence = sequence;
    }

    /// <summary>One frame.</summary>
    internal void Advance()
    {
        if (IsPaused) return;
        GoTo(Elapsed + ((_isReal ? Time.UnscaledDelta : Time.Delta) * TimeScale));
        if (IsComplete && !IsKept) Kill();
    }

    /// <summary>Shows the state at a time since the beginning, and reports what was passed on the way forward.</summary>
    internal void GoTo(float time)
    {
        if (!IsAlive) return;
        bool isForward = time >= Elapsed;
        Elapsed = time;
        if (time < Delay)
        {
            if (_isStarted && !isForward) Return();
            return;
        }

        if (!_isStarted)
        {
            _isStarted = true;
            Call(_started);
            TakeStart();
        }

        BeginRun();
        bool isAtEnd = time >= Total - Time.Tolerance;
        Show(_ease(isAtEnd ? 1 : (time - Delay) / Length));
        Call(_updated);
        if (isAtEnd) EndRun();
        if (!isAtEnd) IsComplete = false;
        else if (!IsComplete) Finish();
    }

    internal void AddWaiter(Action waiter) => (_waiters ??= []).Add(waiter);

    /// <summary>An error in a callback is reported and stops nothing.</summary>
    private void Call(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error($"Tween of {Target}", error);
        }
    }

    private void Return()
    {
        IsComplete = false;
        BeginRun();
        ShowStart();
        EndRun();
    }

    private void Finish()
    {
        IsComplete = true;
        Call(_completed);
        Release();
    }

    /// <summary>Lets tasks go on: at once while the tweens are moved, but in the next frame where a caller is just about to do something else.</summary>
    private void Release()
    {
        if (_waiters is not { } waiters) return;
        _waiters = null;
        foreach (var waiter in waiters)
            if (TweenRunner.IsMoving) waiter();
            else MainThread.Run(waiter);
    }
}
