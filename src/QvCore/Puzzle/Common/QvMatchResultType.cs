namespace QvCore.Puzzle.Common;

/// <summary>The outcome of a match step.</summary>
public enum QvMatchResultType
{
    None = 0,
    Success = 1,
    Faield = 2,
}
