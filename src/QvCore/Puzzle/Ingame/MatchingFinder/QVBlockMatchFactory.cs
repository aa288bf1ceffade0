namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>Makes the shape for each type of match.</summary>
public static class QVBlockMatchFactory
{
    public static QVBlockMatchBase? Create(QVBlockMatchType matchType) => matchType switch
    {
        QVBlockMatchType.Line2 => new QVBlockMatch2(),
        QVBlockMatchType.Line5 => new QVBlockMatch5Line(),
        QVBlockMatchType.Cross5 => new QVBlockMatch5Cross(),
        QVBlockMatchType.Tree5 => new QVBlockMatch5Tree(),
        QVBlockMatchType.RightAngle5 => new QVBlockMatch5RightAngle(),
        QVBlockMatchType.Line4 => new QVBlockMatch4(),
        QVBlockMatchType.Line2x2 => new QVBlockMatch2X2(),
        QVBlockMatchType.Line3 => new QVBlockMatch3(),
        _ => null,
    };
}
