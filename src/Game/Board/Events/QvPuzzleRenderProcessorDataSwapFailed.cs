using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A swap that would match nothing.</summary>
internal sealed class QvPuzzleRenderProcessorDataSwapFailed() : BlockPairData(QvPuzzleRenderProcessorType.SwapFailed);
