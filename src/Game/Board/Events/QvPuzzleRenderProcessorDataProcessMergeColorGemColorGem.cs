using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>Two merged colour gems clear the board.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessMergeColorGemColorGem() : CellData(QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_ColorGemColorGem);
