namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>A bar of three with a stem of two from its middle; it makes a colour gem.</summary>
internal sealed class QVBlockMatch5Tree(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.Tree5, Patterns, BlockTypeExt.ColorGem)
{
    private static readonly MatchPattern[] Patterns = MatchPattern.Turned(
        [
            new((1, 0), (2, 0), (1, 1), (1, 2)),
            new((1, 0), (-1, 0), (0, 1), (0, 2)),
            new((-1, 0), (-2, 0), (-1, 1), (-1, 2)),
            new((-1, -1), (1, -1), (0, -1), (0, 1)),
            new((-1, -2), (1, -2), (0, -1), (0, -2)),
        ]);
}
