using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>An event that starts in one cell.</summary>
internal abstract class CellData(QvPuzzleRenderProcessorType processorType) : QvPuzzleRenderProcessorData(processorType)
{
    public QVCoordinate Coord { get; private set; }

    public void Set(QVCoordinate coord) => Coord = coord;
}
