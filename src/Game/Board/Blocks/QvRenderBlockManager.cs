/*
 * Holds a board's drawn blocks in a list, a map by id and a grid by cell. Initialize must come
 * first, as blocks and cell arithmetic need its surroundings, and InitRenderBlockContainerInCoord
 * must size the grid before a block can be placed. CreateRenderBlock moves a block from the free
 * stack into list and map, and SetRenderBlockInCoord enters it in the grid. ClearAllRenderBlock
 * empties all three and refills the stack.
 */
using System.Runtime.InteropServices;
using QvCore.Puzzle.Common;
using QvEngine;

namespace Game.Board.Blocks;

/// <summary>The drawn blocks of one board, by the id of the rules' block and by cell. A hidden block stays until the board is cleared.</summary>
public sealed class QvRenderBlockManager
{
    private const int CountMadeAhead = 100;

    private readonly List<QvRenderBlock> _blocks = new(CountMadeAhead);
    private readonly Dictionary<uint, QvRenderBlock> _blocksById = new(CountMadeAhead);
    private readonly Stack<QvRenderBlock> _freeBlocks = new(CountMadeAhead);
    private QvRenderBlock?[] _blocksByCell = [];
    private BlockSurroundings _surroundings = null!;

    public int Count => _blocks.Count;

    /// <summary>In the order of their making.</summary>
    public ReadOnlySpan<QvRenderBlock> All => CollectionsMarshal.AsSpan(_blocks);

    private QvPuzzleCellPosCalculator Cells => _surroundings.Cells;

    internal void Initialize(BlockSurroundings surroundings)
    {
        _surroundings = surroundings;
        while (_freeBlocks.Count < CountMadeAhead) _freeBlocks.Push(new QvRenderBlock(this));
    }

    public QvRenderBlock? GetRenderBlock(uint id) => _blocksById.GetValueOrDefault(id);

    public QvRenderBlock? GetRenderBlockByCoord(int x, int y) => IndexOf(new QVCoordinate(x, y)) is { } index ? _blocksByCell[index] : null;

    /// <summary>
    /// The id must not be in the map yet, even for a hidden block, or Add throws. The new block is
    /// in no cell until SetRenderBlockInCoord places it.
    /// </summary>
    internal QvRenderBlock CreateRenderBlock(uint id)
    {
        if (!_freeBlocks.TryPop(out QvRenderBlock? block)) block = new QvRenderBlock(this);
        block.SetInfo(id, _surroundings);
        _blocks.Add(block);
        _blocksById.Add(id, block);
        return block;
    }

    internal void InitRenderBlockContainerInCoord() => _blocksByCell = new QvRenderBlock?[Cells.BoardWidth * Cells.BoardHeight];

    /// <summary>A block that stood in the cell still believes so, until it is given its own new cell.</summary>
    internal void SetRenderBlockInCoord(QvRenderBlock block, QVCoordinate cell)
    {
        if (IndexOf(cell) is not { } index)
        {
            Log.Error($"SetRenderBlockInCoord failed [ Block X : {cell.x}, Y : {cell.y} ]");
            return;
        }

        // Another block may have taken the old cell already. If A moves onto B's cell and B then
        // moves on, that cell holds A and must not be emptied.
        if (IndexOf(block.Coord) is { } left && _blocksByCell[left] == block) _blocksByCell[left] = null;
        block.Coord = cell;
        _blocksByCell[index] = block;
    }

    /// <summary>
    /// Cells count row by row: on a board 7 wide, (2, 3) gives 2 + 3 * 7 = 23. The cast turns a
    /// negative coordinate into a huge one, so one comparison rejects both ends.
    /// </summary>
    private int? IndexOf(QVCoordinate cell) =>
        _blocksByCell.Length > 0 && (uint)cell.x < Cells.BoardWidth && (uint)cell.y < Cells.BoardHeight ? cell.x + (cell.y * Cells.BoardWidth) : null;

    internal void UnVisibleRenderBlock(uint id) => GetRenderBlock(id)?.Vanish();

    internal bool IsAnyDirecting()
    {
        foreach (QvRenderBlock block in _blocks)
        {
            if (block.IsDirecting) return true;
        }

        return false;
    }

    internal void Update()
    {
        // A block's last step can end the battle, and with it all blocks.
        for (int i = 0; i < _blocks.Count; i++)
        {
            QvRenderBlock block = _blocks[i];
            try
            {
                block.Update();
            }
            catch (Exception failure)
            {
                Log.Error($"Block {block.ID}", failure);
                // StopState would run the state's Exit as well; dropping it just leaves the block
                // without a state, so IsAnyDirecting no longer counts it.
                block.DropState();
            }
        }
    }

    internal void ClearAllRenderBlock()
    {
        foreach (QvRenderBlock block in _blocks)
        {
            block.ClearInfo();
            _freeBlocks.Push(block);
        }

        _blocks.Clear();
        _blocksById.Clear();
        _blocksByCell = [];
    }
}
