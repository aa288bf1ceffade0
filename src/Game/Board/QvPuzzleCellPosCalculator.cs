using System.Numerics;
using QvCore.Puzzle.Common;
using QvEngine;

namespace Game.Board;

/// <summary>
/// Converts between cells (fractions allowed), the space of the board's block parent and the screen. Row 0 is the top row, and the
/// board is centred on the parent's origin. A board that is scaled as a whole changes the screen positions only.
/// </summary>
public sealed class QvPuzzleCellPosCalculator
{
    private Transform? _blockParent;

    public int CellWidth { get; private set; }
    public int CellHeight { get; private set; }
    public int BoardWidth { get; private set; }
    public int BoardHeight { get; private set; }

    /// <summary>False once the battle was left: what still flies has no place to come from.</summary>
    public bool HasBoard => _blockParent is not null;

    private Transform BlockParent => _blockParent ?? throw new InvalidOperationException("The calculator has no board. Call Initialize first.");

    public void Initialize(Transform blockParent) => _blockParent = blockParent;

    public void SetData(int boardWidth, int boardHeight, int cellWidth, int cellHeight) =>
        (BoardWidth, BoardHeight, CellWidth, CellHeight) = (boardWidth, boardHeight, cellWidth, cellHeight);

    public void Release() => _blockParent = null;

    public float ConvertCellXPosToLocalPositionX(float x) => CellWidth * (x - ((BoardWidth - 1) / 2f));

    public float ConvertCellYPosToLocalPositionY(float y) => CellHeight * (((BoardHeight - 1) / 2f) - y);

    /// <summary>The centre of the cell.</summary>
    public Vector2 ConvertCellPosToLocalPosition(float x, float y) => new(ConvertCellXPosToLocalPositionX(x), ConvertCellYPosToLocalPositionY(y));

    public float ConvertLocalPosXToCellPosX(float localX) => (localX / CellWidth) + ((BoardWidth - 1) / 2f);

    public float ConvertLocalPosYToCellPosY(float localY) => ((BoardHeight - 1) / 2f) - (localY / CellHeight);

    public Vector2 ConvertLocalPosToCellPos(Vector2 local) => new(ConvertLocalPosXToCellPosX(local.X), ConvertLocalPosYToCellPosY(local.Y));

    public Vector2 ConvertUILocalToWorldPosition(Vector2 local) => BlockParent.ToWorld(local);

    public Vector2 ConvertUIWorldToLocalPosition(Vector2 world) => BlockParent.ToLocal(world);

    public Vector2 ConvertCellPosToWorldPosition(float x, float y) => ConvertUILocalToWorldPosition(ConvertCellPosToLocalPosition(x, y));

    public Vector2 ConvertCellPosToWorldPosition(QVCoordinate cell) => ConvertCellPosToWorldPosition(cell.x, cell.y);
}
