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

    /// <summary>The top left corner of the cell.</summary>
    public Vector2 ConvertCellPosToLocalPositionForDeco(float x, float y) => ConvertCellPosToLocalPosition(x, y) + new Vector2(-CellWidth / 2f, CellHeight / 2f);

    public float ConvertLocalPosXToCellPosX(float localX) => (localX / CellWidth) + ((BoardWidth - 1) / 2f);

    public float ConvertLocalPosYToCellPosY(float localY) => ((BoardHeight - 1) / 2f) - (localY / CellHeight);

    public Vector2 ConvertLocalPosToCellPos(Vector2 local) => new(ConvertLocalPosXToCellPosX(local.X), ConvertLocalPosYToCellPosY(local.Y));

    /// <summary>From the centre of the top left cell of a large block to the block's own centre. Halves of odd cells are rounded down.</summary>
    public Vector2 Convert2x2UILTLocalPosTo2x2UICenterLocalPos(float x, float y) => new(x + (CellWidth / 2), y - (CellHeight / 2));

    /// <summary>The same for a block that is two cells wide and one high.</summary>
    public Vector2 Convert1x2UILTLocalPosTo1x2UICenterLocalPos(float x, float y) => new(x + (CellWidth / 2), y);

    public Vector2 ConvertUILocalToWorldPosition(Vector2 local) => BlockParent.ToWorld(local);

    public Vector2 ConvertUIWorldToLocalPosition(Vector2 world) => BlockParent.ToLocal(world);

    public Vector2 ConvertCellPosToWorldPosition(float x, float y) => ConvertUILocalToWorldPosition(ConvertCellPosToLocalPosition(x, y));

    public Vector2 ConvertCellPosToWorldPosition(QVCoordinate cell) => ConvertCellPosToWorldPosition(cell.x, cell.y);

    /// <summary>The centre of a large block whose top left cell this is.</summary>
    public Vector2 Convert2x2CellPosToWorldPosition(float x, float y)
    {
        var corner = ConvertCellPosToLocalPosition(x, y);
        return ConvertUILocalToWorldPosition(Convert2x2UILTLocalPosTo2x2UICenterLocalPos(corner.X, corner.Y));
    }

    /// <summary>The centre of a block of two cells in a row, of which this is the left one.</summary>
    public Vector2 Convert1x2CellPosToWorldPosition(float x, float y)
    {
        var left = ConvertCellPosToLocalPosition(x, y);
        return ConvertUILocalToWorldPosition(Convert1x2UILTLocalPosTo1x2UICenterLocalPos(left.X, left.Y));
    }
}
