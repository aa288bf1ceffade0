using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A colour gem strikes the blocks of its colour.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessSpecialBlock03() : LightningData(QvPuzzleRenderProcessorType.ProcessSpecialBlock_ColorGem);
