namespace QvCore.Puzzle.Ingame;

/// <summary>
/// The grid: one block and one cell per position, row by row from the top left. Blocks fall from row y + 1 to row y, towards row 0,
/// and new ones enter at the last row. A position outside the grid holds nothing.
/// </summary>
public sealed partial class QV3MBoard
{
    private readonly QV3MBlockManager _blockManager = new();
    private QV3MBlock[] _blockList = [];
    private QV3MCell[] _cellList = [];

    // The active rectangle, in which the rules work. It is the whole grid.
    public int StartX => 0;

    public int StartY => 0;

    /// <summary>The column after the last one.</summary>
    public int EndX => MaxWidth;

    /// <summary>The row after the last one.</summary>
    public int EndY => MaxHeight;

    public int MaxWidth { get; private set; }

    public int MaxHeight { get; private set; }

    public int BlockCount => _blockList.Length;

    public int CellCount => _cellList.Length;

    public ReadOnlySpan<QV3MBlock> BlockList => _blockList;

    /// <summary>Gives the board its size and fills it with empty blocks. The block at index i gets the id i + 1.</summary>
    internal void InitBoardInfo(int width, int height)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(width);
        ArgumentOutOfRangeException.ThrowIfNegative(height);

        _blockManager.Clear();
        MaxWidth = width;
        MaxHeight = height;
        if (_blockList.Length != width * height)
        {
            _blockList = new QV3MBlock[width * height];
            _cellList = new QV3MCell[width * height];
        }

        for (int i = 0; i < _blockList.Length; i++)
        {
            _blockList[i] = ReserveBlock(i);
            _cellList[i] = ReserveCell(i);
        }
    }

    public QV3MBlock? GetBlock(int x, int y) =>
        (uint)x < (uint)MaxWidth && (uint)y < (uint)MaxHeight ? _blockList[x + y * MaxWidth] : null;

    public QV3MBlock? GetBlock(QVCoordinate coord) => GetBlock(coord.x, coord.y);

    public QV3MBlock? GetBlockAt(int index) => (uint)index < (uint)_blockList.Length ? _blockList[index] : null;

    /// <summary>Puts a block at a position. The block that stood there is no longer on the board.</summary>
    internal bool SetBlock(int x, int y, QV3MBlock? block)
    {
        if (block == null || !IsInRoundBlockCoord(x, y)) return false;

        _blockList[x + y * MaxWidth] = block;
        block.SetCoord(x, y);
        return true;
    }

    public QV3MBlock? GetBlockByID(uint id)
    {
        if (id == 0) return null;

        foreach (QV3MBlock block in _blockList)
        {
            if (block.GetID() == id) return block;
        }

        return null;
    }

    public QVCoordinate GetBlockCoordByID(uint id)
    {
        QV3MBlock? block = GetBlockByID(id);
        return block == null ? QVCoordinate.ErrorCoord : block.GetCoord();
    }

    internal QV3MCell? GetCell(int x, int y) => IsInRoundBlockCoord(x, y) ? _cellList[x + y * MaxWidth] : null;

    internal QV3MCell? GetCellAt(int index) => (uint)index < (uint)_cellList.Length ? _cellList[index] : null;

    internal bool SetCell(int x, int y, QV3MCell cell)
    {
        if (!IsInRoundBlockCoord(x, y)) return false;

        _cellList[x + y * MaxWidth] = cell;
        return true;
    }

    /// <summary>The cell that blocks fall from into the given one.</summary>
    internal QV3MCell? GetNextFullstepdownCell(QV3MCell cell) => GetCell(cell.GetCoord().x, cell.GetCoord().y + 1);

    public SupplyType GetSupplyType(int x, int y)
    {
        QV3MCell? cell = GetCell(x, y);
        return cell == null ? SupplyType.None : cell.SupplyType;
    }

    internal void SetSupplyType(int x, int y, SupplyType type)
    {
        QV3MCell? cell = GetCell(x, y);
        if (cell != null) cell.SetSupplyType(type);
    }

    public bool IsInSwapableBlockCoord(int x, int y) => IsInRoundBlockCoord(x, y);

    public bool IsInRoundBlockCoord(int x, int y) => (uint)x < (uint)MaxWidth && (uint)y < (uint)MaxHeight;

    /// <summary>Takes a block out of play: it becomes an empty one with the same id and position.</summary>
    internal bool SubBlock(QV3MBlock? block)
    {
        if (block == null || block.GetBlockType() == BlockType.Empty) return false;

        block.Init();
        return true;
    }

    /// <summary>Moves a block into an empty position; the empty block takes its place.</summary>
    internal bool MoveBlock(int fromX, int fromY, int toX, int toY)
    {
        QV3MBlock? from = GetBlock(fromX, fromY);
        QV3MBlock? to = GetBlock(toX, toY);
        if (from == null || to == null || from.GetBlockType() == BlockType.Empty || to.GetBlockType() != BlockType.Empty) return false;

        return SetBlock(toX, toY, from) && SetBlock(fromX, fromY, to);
    }

    /// <summary>Exchanges two blocks, whatever they are.</summary>
    internal bool SwapBlock(int fromX, int fromY, int toX, int toY)
    {
        QV3MBlock? from = GetBlock(fromX, fromY);
        QV3MBlock? to = GetBlock(toX, toY);
        return from != null && to != null && SetBlock(toX, toY, from) && SetBlock(fromX, fromY, to);
    }

    // A reused block must not differ from a new one, or a second board would play differently from the first.
    private QV3MBlock ReserveBlock(int index)
    {
        QV3MBlock block = _blockManager.NewBlock(BlockType.Empty);
        block.SetID((uint)index + 1);
        block.SetCoord(index % MaxWidth, index / MaxWidth);
        block.SetBlockDamagedByAroundType(BlockDamagedByAroundType.None);
        block.ClearPropHPInfo();
        block.useTurnBlock_HistoryNumber = 0;
        return block;
    }

    private QV3MCell ReserveCell(int index)
    {
        QV3MCell cell = _cellList[index] ?? new QV3MCell();
        cell.SetCoord(index % MaxWidth, index / MaxWidth);
        cell.SetCellUsableType(LayerUsableType.Unusable);
        cell.SetSupplyType(SupplyType.None);
        return cell;
    }
}
