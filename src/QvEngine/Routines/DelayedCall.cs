namespace QvEngine.Routines;

/// <summary>A call that a component has asked for later.</summary>
public sealed class DelayedCall
{
    internal DelayedCall(Component owner, Action action, double due, float repeat) => (Owner, Action, Due, Repeat) = (owner, action, due, repeat);

    public bool IsWaiting { get; private set; } = true;

    internal Component Owner { get; }

    internal Action Action { get; }

    internal double Due { get; set; }

    internal float Repeat { get; }

    public void Cancel() => IsWaiting = false;
}
