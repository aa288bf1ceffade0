using Game.Board.Events;
using QvCore.Puzzle.Common;

namespace Game.Board.Processors.Input;

/// <summary>The blocks of a possible move begin to beat, until the rules take the hint back.</summary>
internal sealed class QvPuzzleRenderProcessorPossibleMatch : ProcessorOf<QvPuzzleRenderProcessorDataPossibleMatch>
{
    protected override void Do_StartDirect()
    {
        foreach (QVCoordinate cell in Data.Cells)
        {
            if (Blocks.GetRenderBlockByCoord(cell.x, cell.y) is { } block) block.SetCurrentState(block.States.PossibleSwap);
        }
    }
}
