namespace QvCore.Puzzle.Common;

/// <summary>Which destroyed neighbour damages a box. The colours stand in another order than in <see cref="BlockType"/>.</summary>
public enum BlockDamagedByAroundType
{
    None = 0,
    AnyBlock = 1,
    ColorRed = 2,
    ColorGreen = 3,
    ColorBlue = 4,
    ColorPurple = 5,
    ColorYellow = 6,
    Max = 7,
}
