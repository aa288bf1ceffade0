/*
 * Exchanges the cells of two blocks with no slide between them, and does nothing if either block
 * is gone.
 */
using Game.Board.Blocks;
using Game.Board.Events;
using QvCore.Puzzle.Common;

namespace Game.Board.Processors.Input;

/// <summary>Two blocks stand in each other's cells at once.</summary>
internal sealed class QvPuzzleRenderProcessorReserveSwapSuccess : ProcessorOf<QvPuzzleRenderProcessorDataReserveSwapSuccess>
{
    protected override void Do_StartDirect()
    {
        if (Blocks.GetRenderBlock(Data.SrcID) is not { } source || Blocks.GetRenderBlock(Data.DestID) is not { } target) return;

        (QVCoordinate from, QVCoordinate to) = (source.Coord, target.Coord);
        Put(source, to);
        Put(target, from);
    }

    private void Put(QvRenderBlock block, QVCoordinate cell)
    {
        // The cell must be set first, because the position on the screen is then reset from the
        // block's current coordinate.
        Blocks.SetRenderBlockInCoord(block, cell);
        block.ResetUIBlockPosByCurrCoord();
        block.StopLeaning();
    }
}
