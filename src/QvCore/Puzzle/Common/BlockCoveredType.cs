namespace QvCore.Puzzle.Common;

/// <summary>A cover laid over a block, with hit points of its own.</summary>
public enum BlockCoveredType
{
    None = 0,
    SpiderWeb = 1,
    Chain = 2,
    ChainUnbroken = 3,
    MaxCount = 4,
}
