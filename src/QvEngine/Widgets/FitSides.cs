namespace QvEngine.Widgets;

/// <summary>Which sides of an element follow its content.</summary>
[Flags]
public enum FitSides
{
    None = 0,
    Width = 1,
    Height = 2,
    Both = 3,
}
