namespace QvEngine.Drawing;

/// <summary>Where the lines of a text stand in its rectangle.</summary>
public enum TextAlign
{
    Left,
    Center,
    Right,
}
