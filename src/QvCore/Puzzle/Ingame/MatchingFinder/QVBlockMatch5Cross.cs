namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>A plus of five; it makes a colour gem.</summary>
internal sealed class QVBlockMatch5Cross(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.Cross5, Patterns, BlockTypeExt.ColorGem)
{
    private static readonly MatchPattern[] Patterns = MatchPattern.Turned(
        [
            new((1, 0), (2, 0), (1, -1), (1, 1)),
        ],
        new MatchPattern((1, 0), (-1, 0), (0, -1), (0, 1)));
}
