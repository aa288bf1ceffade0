using System.Numerics;
using QvEngine.Widgets;

namespace QvEngine.Tests.Widgets;

/// <summary>Content that is so many units long and wraps into lines of 10 units.</summary>
public sealed class Words : Component, IMeasured
{
    public event Action? LayoutChanged;

    public float Length
    {
        get;
        set
        {
            field = value;
            LayoutChanged?.Invoke();
        }
    }

    public Vector2 Measure(float width) => Length == 0 ? Vector2.Zero : new(Math.Min(width, Length), 10 * MathF.Ceiling(Length / Math.Min(width, Length)));
}
