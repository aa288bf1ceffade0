using QvCore.Puzzle.Common;

namespace Game.Board.Processors.Destruction;

/// <summary>The lightning of a colour gem.</summary>
internal sealed class QvPuzzleRenderProcessorProcessSpecialBlockColorGem() : LightningProcessor(BlockTypeExt.ColorGem);
