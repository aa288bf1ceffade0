namespace QvEngine.Drawing;

/// <summary>In which direction an image appears as its fill amount grows.</summary>
public enum ImageFill
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,

    /// <summary>Round its middle, from the top, with the clock.</summary>
    Clockwise,

    /// <summary>Round its middle, from the top, against the clock.</summary>
    CounterClockwise,
}
