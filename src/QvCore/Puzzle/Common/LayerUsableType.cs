namespace QvCore.Puzzle.Common;

/// <summary>The state of a board cell.</summary>
internal enum LayerUsableType
{
    /// <summary>A free slot of the cell pool.</summary>
    None = 0,
    Usable = 1,
    Unusable = 2,
}
