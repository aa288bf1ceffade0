namespace QvCore.Puzzle.Common;

/// <summary>What has come of the player's input or a cascade.</summary>
internal enum QvMatchResultType
{
    None = 0,
    Success = 1,
    Faield = 2,
}
