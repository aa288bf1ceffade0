namespace QvEngine.Drawing;

/// <summary>How a sprite fills a rectangle that is not of its size.</summary>
public enum ImageMode
{
    /// <summary>It is stretched. Borders of the sprite keep their size.</summary>
    Stretched,

    /// <summary>It is repeated in its natural size. Borders of the sprite stay at the edges.</summary>
    Tiled,
}
