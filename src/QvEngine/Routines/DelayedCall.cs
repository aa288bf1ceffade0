namespace QvEngine.Routines;

/// <summary>A call that a component has asked for later.</summary>
public sealed class DelayedCall : OwnedWork
{
    internal DelayedCall(Component owner, Action action, double due, float repeat)
        : base(owner) => (Action, Due, Repeat) = (action, due, repeat);

    public bool IsWaiting { get; private set; } = true;

    internal Action Action { get; }

    internal double Due { get; set; }

    internal float Repeat { get; }

    public void Cancel()
    {
        if (!IsWaiting) return;
        IsWaiting = false;
        LeaveOwner();
    }
}
