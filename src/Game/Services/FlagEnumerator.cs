using System.Collections;

namespace Game.Services;

/// <summary>A routine that remembers whether it has been played to its end.</summary>
public sealed class FlagEnumerator(IEnumerator enumerator)
{
    private Action? _finished;

    /// <summary>True from its end on, until it begins again.</summary>
    public bool Playing { get; private set; }

    public void AddFinished(Action finished) => _finished = finished;

    public IEnumerator GetEnumerator()
    {
        Playing = false;
        yield return enumerator;
        Playing = true;
        _finished?.Invoke();
    }
}
