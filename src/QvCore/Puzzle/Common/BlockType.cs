namespace QvCore.Puzzle.Common;

/// <summary>The kind of a block. Kinds between the two fall brackets can fall; the five colours and the two prizes can match.</summary>
public enum BlockType
{
    /// <summary>A free slot of the block pool; never on the board.</summary>
    None = 0,
    /// <summary>A position that holds no playable block.</summary>
    Unusable = 1,
    /// <summary>An empty position, filled by the fall and the supply.</summary>
    Empty = 2,
    /// <summary>Lower bracket of the falling kinds, not a kind itself.</summary>
    FallBlockStart = 3,
    Red = 4,
    Green = 5,
    Purple = 6,
    Yellow = 7,
    Blue = 8,
    /// <summary>Its extension says which gimmick it is.</summary>
    Gimmick = 9,
    /// <summary>Matches like a colour, but never makes a special block.</summary>
    Gold = 10,
    /// <summary>Matches like a colour, but never makes a special block.</summary>
    ItemBox = 11,
    /// <summary>Upper bracket of the falling kinds, not a kind itself.</summary>
    FallBlockEnd = 12,
    /// <summary>A marker that stage maps use.</summary>
    Random = 13,
    MaxCount = 14,
}
