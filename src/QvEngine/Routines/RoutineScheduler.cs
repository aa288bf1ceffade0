using System.Collections;

namespace QvEngine.Routines;

/// <summary>Steps all routines and delayed calls, in the order in which they were started.</summary>
internal static class RoutineScheduler
{
    private static readonly List<Routine> Running = [];
    private static readonly List<DelayedCall> Calls = [];

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.IsActiveAndEnabled)
        {
            Log.Warning($"{owner.GetType().Name} on {owner.GameObject} is not active: its routine does not start.");
            routine.Stop();
            return routine;
        }

        routine.Step();
        if (routine.IsRunning) Running.Add(routine);
        return routine;
    }

    public static void StopAll(Component owner)
    {
        for (var work = owner.Work; work is not null; work = work.After) (work as Routine)?.Stop();
    }

    public static DelayedCall CallLater(Component owner, float seconds, Action action, float repeat)
    {
        var call = new DelayedCall(owner, action, Time.Now + seconds, repeat);
        Calls.Add(call);
        return call;
    }

    public static void CancelCalls(Component owner)
    {
        for (var work = owner.Work; work is not null; work = work.After) (work as DelayedCall)?.Cancel();
    }

    public static void Forget(Component owner)
    {
        StopAll(owner);
        CancelCalls(owner);
    }

    public static void RunFrame()
    {
        RunCalls();

        // A routine started in this frame has made its first step already; its next one comes in the next frame.
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = Running[i];
            if (routine.IsRunning && !ReferenceEquals(routine.Waiting, Wait.EndOfFrame)) routine.StepWhenReady();
        }

        Running.RemoveAll(static routine => !routine.IsRunning);
        TaskWaits.Run(isEndOfFrame: false);
    }

    public static void RunEndOfFrame()
    {
        int count = Running.Count;
        for (int i = 0; i < count; i++)
            if (Running[i].IsRunning && ReferenceEquals(Running[i].Waiting, Wait.EndOfFrame)) Running[i].Step();
        TaskWaits.Run(isEndOfFrame: true);
    }

    public static void Reset()
    {
        foreach (var routine in Running) routine.Stop();
        Running.Clear();
        Calls.Clear();
        TaskWaits.Reset();
    }

    private static void RunCalls()
    {
        int count = Calls.Count;
        for (int i = 0; i < count; i++)
        {
            var call = Calls[i];
            if (!call.IsWaiting || call.Owner.IsDestroyed || call.Due > Time.Now) continue;
            if (call.Repeat > 0) call.Due += call.Repeat;
            else call.Cancel();
            try
            {
                call.Action();
            }
            catch (Exception error)
            {
                Log.Error($"Delayed call of {call.Owner.GetType().Name}", error);
            }
        }

        Calls.RemoveAll(static call => !call.IsWaiting);
    }
}
