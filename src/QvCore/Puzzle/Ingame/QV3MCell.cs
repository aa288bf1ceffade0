namespace QvCore.Puzzle.Ingame;

/// <summary>What a board position is, whichever block it holds: playable or not, and whether new blocks enter there.</summary>
internal sealed class QV3MCell
{
    private QVCoordinate _coord;

    public LayerUsableType CellUsableType { get; private set; }

    public SupplyType SupplyType { get; private set; }

    public QVCoordinate GetCoord() => _coord;

    public void SetCoord(int x, int y) => _coord = new(x, y);

    public void SetCellUsableType(LayerUsableType type) => CellUsableType = type;

    public void SetSupplyType(SupplyType type) => SupplyType = type;
}
