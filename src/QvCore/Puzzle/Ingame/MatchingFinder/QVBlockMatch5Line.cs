/*
 * Finds a line of five from any of its cells.
 */
namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>Five in a line; it makes a colour gem.</summary>
internal sealed class QVBlockMatch5Line(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.Line5, Patterns, BlockTypeExt.ColorGem)
{
    /// <summary>
    /// The two bases and their turns give eight patterns; with the centred two that makes ten, five
    /// anchor positions in each direction.
    /// </summary>
    private static readonly MatchPattern[] Patterns = MatchPattern.Turned(
        [
            new((1, 0), (2, 0), (3, 0), (4, 0)),
            new((-1, 0), (1, 0), (2, 0), (3, 0)),
        ],
        new MatchPattern((-1, 0), (-2, 0), (1, 0), (2, 0)),
        new MatchPattern((0, -1), (0, -2), (0, 1), (0, 2)));
}
