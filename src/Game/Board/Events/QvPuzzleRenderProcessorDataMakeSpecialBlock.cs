/*
 * Flattens the matches into one list of cells, which QvPuzzleRenderProcessorMakeSpecialBlock
 * lights one by one.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>The cells of the matches that make special blocks.</summary>
internal sealed class QvPuzzleRenderProcessorDataMakeSpecialBlock() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.MakeSpecialBlock)
{
    public List<QVCoordinate> Cells { get; } = [];

    public void Set(List<QV3MBlockWillMakeSpecialInfo> specials)
    {
        // Records are pooled, so without this the cells of the last use would light up again.
        Cells.Clear();
        foreach (QV3MBlockWillMakeSpecialInfo special in specials)
        {
            // Either source may be null, and a cell found in both is listed twice.
            if (special.MatchExtInfo != null) Cells.Add(special.MatchExtInfo.Coord);
            if (special.MatchCoordList != null) Cells.AddRange(special.MatchCoordList);
        }
    }
}
