namespace QvCore.Puzzle.Ingame;

/// <summary>One move that would make a match. The board pools these records.</summary>
internal sealed class QVPossibleMatchInfo
{
    public QVBlockMatchType MatchType { get; private set; }

    /// <summary>The special block that the match makes, or null.</summary>
    public QV3MBlockMakeSpecialInfo? MakeSpecialInfo { get; private set; }

    /// <summary>The rank of the move.</summary>
    public int MatchImportantPoint { get; private set; }

    public QVCoordinate SrcCell { get; private set; }

    public QVCoordinate DestCell { get; private set; }

    /// <summary>The cell that the offsets of <see cref="MatchCoordList"/> start from.</summary>
    public QVCoordinate MatCoordStandardCell { get; set; }

    /// <summary>The offsets of the matched cells: a pattern of the shape, shared by all moves and only read.</summary>
    public List<QVCoordinate> MatchCoordList { get; private set; } = [];

    /// <summary>Another record of the same swap is better, so this one is dropped.</summary>
    public bool IsDeletePossibleMatchInfo { get; set; }

    /// <summary>The move is a tap on a special block, not a swap.</summary>
    public bool IsActiveSelectBlock { get; set; }

    public void Set(
        QVBlockMatchType matchType, QV3MBlockMakeSpecialInfo? makeSpecialInfo, int importantPoint,
        QVCoordinate src, QVCoordinate dest, List<QVCoordinate> coordList)
    {
        MatchType = matchType;
        MakeSpecialInfo = makeSpecialInfo;
        MatchImportantPoint = importantPoint;
        SrcCell = src;
        DestCell = dest;
        MatCoordStandardCell = dest;
        MatchCoordList = coordList;
        IsDeletePossibleMatchInfo = false;
        IsActiveSelectBlock = false;
    }

    public void SetMatchImportantPoint(int point) => MatchImportantPoint = point;

    public void AddMatchImportantPoint(int point) => MatchImportantPoint = unchecked(MatchImportantPoint + point);
}
