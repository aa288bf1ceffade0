using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A swamp grows into a cell from the swamps beside it.</summary>
internal sealed class QVIngameRenderProcessorData_SwampReplicate() : CellData(QvPuzzleRenderProcessorType.ProcessSwampReplicate)
{
    public List<QVCoordinate> NeighborCoords { get; } = new(4);

    public void Set(QVCoordinate targetCoord, List<QVCoordinate> neighbors)
    {
        Set(targetCoord);
        NeighborCoords.Clear();
        NeighborCoords.AddRange(neighbors);
    }
}
