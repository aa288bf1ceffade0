namespace QvEngine.Drawing;

/// <summary>What happens to a text that is too long for its rectangle.</summary>
public enum TextOverflow
{
    /// <summary>It goes on beyond the rectangle.</summary>
    Show,

    /// <summary>It ends with three dots.</summary>
    Ellipsis,
}
