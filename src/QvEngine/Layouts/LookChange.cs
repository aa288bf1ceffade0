namespace QvEngine.Layouts;

/// <summary>A value that a part of a widget takes on in one state, and gives back after it.</summary>
internal sealed record LookChange(string State, object Part, LayoutMember Member, object? Value)
{
    private object? _usual;

    public void Apply()
    {
        _usual = Member.Get(Part);
        Member.Set(Part, Value);
    }

    public void TakeBack() => Member.Set(Part, _usual);
}
