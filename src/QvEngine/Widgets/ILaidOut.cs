namespace QvEngine.Widgets;

/// <summary>Places its children by rules of its own, and is asked by <see cref="LayoutPass"/> whether something changed.</summary>
internal interface ILaidOut
{
    bool NeedsLayout { get; }

    void Follow();
}
