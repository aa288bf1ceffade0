namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>What a phase is asked to do. A processor refuses the arguments of another phase.</summary>
internal abstract record QvPuzzleProcessorArgs(QvPuzzleProcessorType Type);
