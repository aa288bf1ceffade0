using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>Content that knows how much room it needs.</summary>
public interface IMeasured
{
    /// <summary>Raised when the answer of <see cref="Measure"/> may have changed.</summary>
    event Action? LayoutChanged;

    /// <summary>The size that the content takes when it may be so wide.</summary>
    Vector2 Measure(float width);
}
