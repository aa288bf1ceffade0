namespace QvEngine.Layouts;

/// <summary>
/// The looks that a style gives a widget for its states: "pressed", "on", "disabled" ... Several states may hold at once; where they
/// change the same value, the one that the style names last wins. "on pressed" holds while both do.
/// </summary>
public sealed class Looks : Component, IOwnCopy
{
    private readonly List<LookChange> _changes = [];
    private readonly HashSet<string> _states = [];

    internal void Add(LookChange change)
    {
        _changes.Add(change);
        if (Holds(change)) change.Begin();
    }

    /// <summary>Begins or ends a state.</summary>
    public void Turn(string state, bool on)
    {
        if (_states.Contains(state) == on) return;
        for (int i = _changes.Count - 1; i >= 0; i--)
            if (Holds(_changes[i])) _changes[i].TakeBack();
        if (on) _states.Add(state);
        else _states.Remove(state);
        foreach (var change in _changes)
        {
            if (!Holds(change)) continue;
            if (on && change.States.Contains(state)) change.Begin();
            else change.Apply();
        }
    }

    private bool Holds(LookChange change) => _states.IsSupersetOf(change.States);

    void IOwnCopy.CopyFrom(Component template, PartMap parts)
    {
        // The parts were copied with the values of the states that hold now, so the copy begins in these states.
        var from = (Looks)template;
        foreach (var change in from._changes) _changes.Add(change with { Part = parts.Of(change.Part)! });
        _states.UnionWith(from._states);
    }
}
