using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A stripe clears its row.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessSpecialBlock01() : StripeData(QvPuzzleRenderProcessorType.ProcessSpecialBlock_Horiziontal);
