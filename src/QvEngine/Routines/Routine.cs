using System.Collections;
using System.Runtime.CompilerServices;

namespace QvEngine.Routines;

/// <summary>
/// A running sequence of steps. A step yields what it waits for: null (the next frame), a <see cref="Wait"/>, another enumerator or
/// routine, or a task. It counts as finished however it ended: played out, stopped, failed, or its owner gone.
/// </summary>
public sealed class Routine : OwnedWork
{
    private readonly Stack<IEnumerator> _steps = new();
    private bool _isStepping;

    internal Routine(Component owner, IEnumerator steps)
        : base(owner) => _steps.Push(steps);

    public bool IsRunning { get; private set; } = true;

    /// <summary>What the routine waits for; null for the next frame.</summary>
    internal object? Waiting { get; private set; }

    /// <summary>Ends the routine. Called from within, the current step still runs to its end.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        End();
        if (!_isStepping) DisposeSteps();
    }

    /// <summary>Lets an async method wait until the routine has ended, in whatever way.</summary>
    public TaskAwaiter GetAwaiter() => (IsRunning ? Wait.Until(() => !IsRunning).AsTask() : Task.CompletedTask).GetAwaiter();

    /// <summary>Steps if what the routine waits for is over. A condition that throws ends the routine like a step that throws.</summary>
    internal void StepWhenReady()
    {
        if (Owner.IsDestroyed)
        {
            Stop();
            return;
        }

        try
        {
            bool ready = Waiting switch
            {
                null => true,
                Wait wait => wait.IsOver(),
                Routine routine => !routine.IsRunning,
                Task task => task.IsCompleted,
                _ => true,
            };
            if (!ready) return;
        }
        catch (Exception error)
        {
            Log.Error($"Wait of {Owner.GetType().Name} on {Owner.GameObject}", error);
            Stop();
            return;
        }

        Step();
    }

    /// <summary>Runs on until the next wait or the end. A nested sequence that ends without waiting costs no frame.</summary>
    internal void Step()
    {
        Waiting = null;
        _isStepping = true;
        try
        {
            while (IsRunning && _steps.Count > 0)
            {
                if (!_steps.Peek().MoveNext())
                {
                    (_steps.Pop() as IDisposable)?.Dispose();
                    continue;
                }

                object? asked = _steps.Peek().Current;
                if (asked is IEnumerator nested)
                {
                    _steps.Push(nested);
                    continue;
                }

                if (asked is Routine { IsRunning: false } or Task { IsCompleted: true }) continue;
                if (asked is Wait wait) wait.Begin();
                Waiting = asked;
                return;
            }
        }
        catch (Exception error)
        {
            Log.Error($"Routine of {Owner.GetType().Name} on {Owner.GameObject}", error);
        }
        finally
        {
            _isStepping = false;
        }

        if (IsRunning) End();
        DisposeSteps();
    }

    private void End()
    {
        IsRunning = false;
        LeaveOwner();
    }

    private void DisposeSteps()
    {
        while (_steps.TryPop(out var steps)) (steps as IDisposable)?.Dispose();
    }
}
