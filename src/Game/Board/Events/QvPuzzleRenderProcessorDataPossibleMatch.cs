using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A hint: the block to move or tap, and those that it would match.</summary>
internal sealed class QvPuzzleRenderProcessorDataPossibleMatch() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.PossibleMatch)
{
    /// <summary>The block to move or tap comes first.</summary>
    public List<QVCoordinate> Cells { get; } = [];

    /// <summary>Where it is to go; its own cell for a tap.</summary>
    public QVCoordinate DestCell { get; private set; }

    public void Set(QVCoordinate srcCell, QVCoordinate destCell, List<QVCoordinate> matchCoordList, bool isSelectActiveBlock)
    {
        DestCell = destCell;
        Cells.Clear();
        Cells.Add(srcCell);
        if (!isSelectActiveBlock) Cells.AddRange(matchCoordList);
    }
}
