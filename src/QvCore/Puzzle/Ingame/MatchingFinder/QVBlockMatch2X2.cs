/*
 * Finds a square from any of its cells, with one pattern for each corner that the anchor can take.
 */
namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>A square of four; it makes a missile.</summary>
internal sealed class QVBlockMatch2X2(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.Line2x2, Patterns, BlockTypeExt.Missile)
{
    private static readonly MatchPattern[] Patterns =
    [
        new((1, 0), (0, 1), (1, 1)),
        new((-1, 0), (-1, -1), (0, -1)),
        new((1, 0), (1, -1), (0, -1)),
        new((-1, 0), (-1, 1), (0, 1)),
    ];

    /// <summary>
    /// A square need not contain a line of three, so searches test both.
    /// </summary>
    public override bool IsMinimumCheckType => true;
}
