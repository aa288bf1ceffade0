namespace QvCore.Puzzle.Common;

/// <summary>What ended the input of the current turn.</summary>
internal enum TurnEndType
{
    None = 0,
    EndTurnByInput = 1,
}
