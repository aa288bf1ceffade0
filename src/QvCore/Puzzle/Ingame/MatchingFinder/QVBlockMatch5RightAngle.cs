namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>Two arms of three that share a corner; it makes a colour gem.</summary>
internal sealed class QVBlockMatch5RightAngle(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.RightAngle5, Patterns, BlockTypeExt.ColorGem)
{
    private static readonly MatchPattern[] Patterns = MatchPattern.Turned(
        [
            new((0, -1), (0, -2), (1, -2), (2, -2)),
            new((0, 1), (0, -1), (1, -1), (2, -1)),
            new((0, 1), (0, 2), (1, 0), (2, 0)),
            new((-1, 0), (1, 0), (-1, 1), (-1, 2)),
            new((-1, 0), (-2, 0), (-2, 1), (-2, 2)),
        ]);
}
