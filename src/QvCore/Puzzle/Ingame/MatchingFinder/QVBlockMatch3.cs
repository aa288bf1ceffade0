/*
 * Finds a line of three from any of its cells.
 */
namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>Three in a line.</summary>
internal sealed class QVBlockMatch3(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.Line3, Patterns)
{
    /// <summary>
    /// The centred lines are not turned, since a half turn would only repeat them and count a move
    /// twice.
    /// </summary>
    private static readonly MatchPattern[] Patterns = MatchPattern.Turned(
        [
            new((1, 0), (2, 0)),
        ],
        new MatchPattern((1, 0), (-1, 0)),
        new MatchPattern((0, 1), (0, -1)));

    public override bool IsMinimumCheckType => true;
}
