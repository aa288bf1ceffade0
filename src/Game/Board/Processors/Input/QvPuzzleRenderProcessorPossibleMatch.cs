using Game.Board.Events;
using QvCore.Puzzle.Common;

namespace Game.Board.Processors.Input;

/// <summary>The blocks of a possible move begin to beat, until the rules take the hint back.</summary>
internal sealed class QvPuzzleRenderProcessorPossibleMatch : ProcessorOf<QvPuzzleRenderProcessorDataPossibleMatch>
{
    protected override void Do_StartDirect()
    {
        // From the back, so that the block to move is over the others.
        for (int i = Data.Cells.Count - 1; i >= 0; i--)
        {
            QVCoordinate cell = Data.Cells[i];
            if (Blocks.GetRenderBlockByCoord(cell.x, cell.y) is { } block) block.SetCurrentState(block.States.PossibleSwap, i == 0 ? Data.DestCell : cell);
        }
    }
}
