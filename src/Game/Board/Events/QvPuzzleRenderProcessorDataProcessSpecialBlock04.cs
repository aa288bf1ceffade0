using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A missile goes off.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessSpecialBlock04() : CellData(QvPuzzleRenderProcessorType.ProcessSpecialBlock_Missile);
