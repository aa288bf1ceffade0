namespace QvEngine.Routines;

/// <summary>Something that runs for a component. Each component knows its own, so that ending them never searches those of others.</summary>
public abstract class OwnedWork
{
    private OwnedWork? _before;

    private protected OwnedWork(Component owner)
    {
        Owner = owner;
        After = owner.Work;
        if (After is not null) After._before = this;
        owner.Work = this;
    }

    internal Component Owner { get; }

    /// <summary>The next one of the same component.</summary>
    internal OwnedWork? After { get; private set; }

    /// <summary>Takes it off its component's list. <see cref="After"/> stays readable for a walk that stands here.</summary>
    private protected void LeaveOwner()
    {
        if (_before is not null) _before.After = After;
        else if (ReferenceEquals(Owner.Work, this)) Owner.Work = After;
        if (After is not null) After._before = _before;
        _before = null;
    }
}
