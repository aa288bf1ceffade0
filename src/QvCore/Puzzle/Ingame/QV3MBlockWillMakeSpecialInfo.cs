namespace QvCore.Puzzle.Ingame;

/// <summary>A special block that the matches being resolved will make, with the cells that merge into it.</summary>
public sealed class QV3MBlockWillMakeSpecialInfo
{
    public QV3MBlockExtInfo? MatchExtInfo { get; private set; }

    public QV3MBlockMakeSpecialInfo? MakeSpecialInfo { get; private set; }

    public List<QVCoordinate>? MatchCoordList { get; private set; }

    internal void Set(QV3MBlockExtInfo? matchExtInfo, QV3MBlockMakeSpecialInfo? makeSpecialInfo, List<QVCoordinate>? matchCoordList)
    {
        MatchExtInfo = matchExtInfo;
        MakeSpecialInfo = makeSpecialInfo;
        MatchCoordList = matchCoordList;
    }
}
