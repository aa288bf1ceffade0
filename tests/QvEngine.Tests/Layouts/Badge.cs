using QvEngine.Layouts;

namespace QvEngine.Tests.Layouts;

/// <summary>A group of bound fields.</summary>
public sealed class Badge
{
    [Bind] private Label _txtCount = null!;

    public Label Count => _txtCount;
}
