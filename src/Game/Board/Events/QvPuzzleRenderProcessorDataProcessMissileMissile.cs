using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>Two merged missiles go off.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessMissileMissile() : CellData(QvPuzzleRenderProcessorType.ProcessSpecialBlock_MissileMissile);
