namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Opens the player's input again within a turn.</summary>
internal sealed record QvPuzzleProcessorArgsInputIdle()
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.InputIdle);
