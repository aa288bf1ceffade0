using System.Collections;
using Game.Shell;
using QvEngine.Routines;
using Pause = QvEngine.Routines.Wait;

namespace Game.Services;

/// <summary>Routines that outlive their scene: they run on the root service.</summary>
public static class RoutineEx
{
    public static Routine StartRoutine(IEnumerator enumerator, Action? finish) => GameService.Instance.StartRoutine(FinishCallback(enumerator, finish));

    /// <summary>A routine with a call at its end.</summary>
    public static IEnumerator FinishCallback(IEnumerator enumerator, Action? finish)
    {
        yield return enumerator;
        finish?.Invoke();
    }

    public static Routine WaitThenCallback(float waitTime, Action? finish) => GameService.Instance.StartRoutine(Wait(waitTime, finish));

    /// <summary>A call after so many seconds of the game, which pass faster in a fast battle.</summary>
    public static IEnumerator Wait(float waitTime, Action? finish)
    {
        yield return Pause.Seconds(waitTime);
        finish?.Invoke();
    }

    /// <summary>Ends every routine of the root service, whoever has started it.</summary>
    public static void StopAllRoutineEX() => GameService.Instance.StopAllRoutines();
}
