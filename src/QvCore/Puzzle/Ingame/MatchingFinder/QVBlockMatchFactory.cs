/*
 * Turns a match type into a new shape bound to the given board.
 */
namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>Makes the shape for each type of match.</summary>
internal static class QVBlockMatchFactory
{
    /// <summary>
    /// Each call builds its own masks, while the patterns are static and shared by all shapes of
    /// that type. A type without an arm gives null, which the caller must handle.
    /// </summary>
    public static QVBlockMatchBase? Create(QVBlockMatchType matchType, QV3MBoard board) => matchType switch
    {
        QVBlockMatchType.Line2 => new QVBlockMatch2(board),
        QVBlockMatchType.Line5 => new QVBlockMatch5Line(board),
        QVBlockMatchType.Cross5 => new QVBlockMatch5Cross(board),
        QVBlockMatchType.Tree5 => new QVBlockMatch5Tree(board),
        QVBlockMatchType.RightAngle5 => new QVBlockMatch5RightAngle(board),
        QVBlockMatchType.Line4 => new QVBlockMatch4(board),
        QVBlockMatchType.Line2x2 => new QVBlockMatch2X2(board),
        QVBlockMatchType.Line3 => new QVBlockMatch3(board),
        _ => null,
    };
}
