using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>Two blocks change places without a movement.</summary>
internal sealed class QvPuzzleRenderProcessorDataReserveSwapSuccess() : BlockPairData(QvPuzzleRenderProcessorType.ReserveSwapSuccess);
