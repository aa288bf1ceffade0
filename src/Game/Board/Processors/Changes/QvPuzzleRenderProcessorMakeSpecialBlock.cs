using Game.Board.Events;
using QvCore.Puzzle.Common;

namespace Game.Board.Processors.Changes;

/// <summary>Lights the cells whose blocks join into a special one. The blocks move with their match.</summary>
internal sealed class QvPuzzleRenderProcessorMakeSpecialBlock : ProcessorOf<QvPuzzleRenderProcessorDataMakeSpecialBlock>
{
    protected override void Do_StartDirect()
    {
        foreach (QVCoordinate cell in Data.Cells) Effects.CreateBlockMakeSpecialBlockCell(WorldPosition(cell));
    }
}
