using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A hero's skill destroys blocks one after the other.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessDestroySameColorBlock() : BlockListData(QvPuzzleRenderProcessorType.ProcessDestroySameColorBlock);
