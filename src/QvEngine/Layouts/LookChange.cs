namespace QvEngine.Layouts;

/// <summary>
/// A value that a part of a widget takes on in a state, or while several hold, and gives back after it. A value that somebody else set meanwhile
/// is his: it stays, until the state begins anew.
/// </summary>
internal sealed record LookChange(string[] States, object Part, LayoutMember Member, object? Value)
{
    private object? _usual;
    private object? _shown;
    private bool _isOwn;

    /// <summary>Begins the state.</summary>
    public void Begin()
    {
        _isOwn = true;
        Apply();
    }

    /// <summary>Puts the value back on after <see cref="TakeBack"/>.</summary>
    public void Apply()
    {
        if (!_isOwn) return;
        _usual = Member.Get(Part);
        Member.Set(Part, Value);
        _shown = Member.Get(Part);
    }

    public void TakeBack()
    {
        _isOwn = _isOwn && Equals(Member.Get(Part), _shown);
        if (_isOwn) Member.Set(Part, _usual);
    }
}
