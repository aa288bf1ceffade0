using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A stripe clears its column.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessSpecialBlock02() : StripeData(QvPuzzleRenderProcessorType.ProcessSpecialBlock_Vertical);
