namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>A rectangle of cells; the end column and row do not belong to it.</summary>
internal readonly record struct BoardArea(int StartX, int EndX, int StartY, int EndY)
{
    public bool Contains(QVCoordinate cell) => cell.x >= StartX && cell.x < EndX && cell.y >= StartY && cell.y < EndY;
}
