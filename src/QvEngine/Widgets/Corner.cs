namespace QvEngine.Widgets;

/// <summary>A corner of a rectangle.</summary>
public enum Corner
{
    TopLeft,
    TopRight,
    BottomLeft,
    BottomRight,
}
