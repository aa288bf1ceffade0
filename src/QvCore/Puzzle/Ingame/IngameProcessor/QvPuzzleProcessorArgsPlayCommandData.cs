using QvCore.Puzzle.Ingame.Command;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Recorded inputs to play again.</summary>
internal sealed record QvPuzzleProcessorArgsPlayCommandData(List<QvInputCommandData> InputCommandDatas)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.PlayCommandData);
