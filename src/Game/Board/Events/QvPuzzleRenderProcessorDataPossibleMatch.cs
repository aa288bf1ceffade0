using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A hint: the block to move or tap, and those that it would match.</summary>
internal sealed class QvPuzzleRenderProcessorDataPossibleMatch() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.PossibleMatch)
{
    public List<QVCoordinate> Cells { get; } = [];

    public void Set(QVCoordinate srcCell, List<QVCoordinate> matchCoordList, bool isSelectActiveBlock)
    {
        Cells.Clear();
        Cells.Add(srcCell);
        if (!isSelectActiveBlock) Cells.AddRange(matchCoordList);
    }
}
