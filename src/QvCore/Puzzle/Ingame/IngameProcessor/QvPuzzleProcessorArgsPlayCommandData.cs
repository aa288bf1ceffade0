using QvCore.Puzzle.Ingame.Command;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Recorded inputs to play again, seen or unseen.</summary>
internal sealed record QvPuzzleProcessorArgsPlayCommandData(List<QvInputCommandData> InputCommandDatas, bool ShowRendering)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.PlayCommandData);
