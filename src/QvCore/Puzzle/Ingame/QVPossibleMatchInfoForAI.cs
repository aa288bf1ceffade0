namespace QvCore.Puzzle.Ingame;

/// <summary>The move that automatic matching chose.</summary>
internal sealed class QVPossibleMatchInfoForAI
{
    public QVCoordinate SrcCoord { get; set; }

    public QVCoordinate DestCoord { get; set; }
}
