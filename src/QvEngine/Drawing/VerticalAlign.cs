namespace QvEngine.Drawing;

/// <summary>Where the block of lines stands in a text's rectangle. The middle is that of the capital letters.</summary>
public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}
