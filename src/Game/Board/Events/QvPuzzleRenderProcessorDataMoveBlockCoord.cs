/*
 * Pairs a block's ID with its destination, which Set passes to CellData and readers find in Coord.
 */
using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>One block moves to a cell.</summary>
internal sealed class QvPuzzleRenderProcessorDataMoveBlockCoord() : CellData(QvPuzzleRenderProcessorType.MoveBlockCoord)
{
    public uint SrcID { get; private set; }

    public void Set(uint srcID, QVCoordinate dest)
    {
        Set(dest);
        SrcID = srcID;
    }
}
