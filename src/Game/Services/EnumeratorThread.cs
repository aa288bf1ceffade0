using System.Collections;
using QvEngine;
using QvEngine.Routines;

namespace Game.Services;

/// <summary>
/// A group of routines that run side by side on one component, and a wait for all of them. Whatever ends a routine (its end, a fault, its
/// component gone) counts as its end, so that a lost animation never holds up a battle.
/// </summary>
public sealed class EnumeratorThread(Component behaviour)
{
    private readonly List<Routine> _routines = [];
    private Action? _finish;

    public bool Running => _finish != null || _routines.Exists(static routine => routine.IsRunning);

    public void Run(IEnumerator enumerator)
    {
        _routines.RemoveAll(static routine => !routine.IsRunning);
        _routines.Add(behaviour.StartRoutine(enumerator));
    }

    /// <summary>A routine that ends with the last of the group.</summary>
    public IEnumerator Wait()
    {
        while (_routines.Exists(static routine => routine.IsRunning)) yield return null;
        _routines.Clear();
    }

    /// <summary>Runs one, and calls the finish action once the whole group has ended.</summary>
    public void RunStandalone(IEnumerator enumerator)
    {
        Run(enumerator);
        behaviour.StartRoutine(Finish());
    }

    public void SetFinish(Action fn) => _finish = fn;

    public void CancelFinish() => _finish = null;

    /// <summary>Ends the whole group. The finish action stays set.</summary>
    public void Cancel()
    {
        foreach (var routine in _routines) behaviour.StopRoutine(routine);
        _routines.Clear();
    }

    private IEnumerator Finish()
    {
        yield return Wait();
        var finish = _finish;
        _finish = null;
        finish?.Invoke();
    }
}
