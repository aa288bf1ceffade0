namespace QvCore.Puzzle.Ingame;

/// <summary>Counts over the whole board, and marks that are set on every block at once.</summary>
public sealed partial class QV3MBoard
{
    public List<QV3MBlock> GetBlockExtTypeList(BlockTypeExt ext)
    {
        var blocks = new List<QV3MBlock>();
        foreach (QV3MBlock block in _blockList)
        {
            if (block.GetBlockTypeExt() == ext) blocks.Add(block);
        }

        return blocks;
    }

    /// <summary>The blocks of a kind and extension; the extension <see cref="BlockTypeExt.None"/> counts nothing.</summary>
    public int GetBlockCountByBlockType(BlockType type, BlockTypeExt ext)
    {
        if (ext == BlockTypeExt.None) return 0;

        int count = 0;
        foreach (QV3MBlock block in _blockList)
        {
            if (block.GetBlockType() == type && block.GetBlockTypeExt() == ext) count++;
        }

        return count;
    }

    public int GetBlockCountByBlockType(BlockType type)
    {
        int count = 0;
        foreach (QV3MBlock block in _blockList)
        {
            if (block.GetBlockType() == type) count++;
        }

        return count;
    }

    public int GetBlockTypeExtCount(BlockTypeExt ext)
    {
        int count = 0;
        foreach (QV3MBlock block in _blockList)
        {
            if (block.GetBlockTypeExt() == ext) count++;
        }

        return count;
    }

    public int GetColoredBlockCount()
    {
        int count = 0;
        foreach (QV3MBlock block in _blockList)
        {
            if (block.IsHaveBlockColor()) count++;
        }

        return count;
    }

    public int GetUseTurnBlockCount()
    {
        int count = 0;
        foreach (QV3MBlock block in _blockList)
        {
            if (block.IsUseTurnBlock()) count++;
        }

        return count;
    }

    public int GetButterFlyBlockCount() => GetBlockTypeExtCount(BlockTypeExt.ButterFly);

    /// <summary>The blocks in the top row that are destroyed for having reached it.</summary>
    public int GetTopRechedDestroyPossibleBlockCount()
    {
        int count = 0;
        for (int x = 0; x < MaxWidth && MaxHeight > 0; x++)
        {
            if (_blockList[x].IsTopReachedDestroyPossibleBlock()) count++;
        }

        return count;
    }

    public int GetReplicableblockCount()
    {
        int count = 0;
        foreach (QV3MBlock block in _blockList)
        {
            if (block.IsReplicatingBlock()) count++;
        }

        return count;
    }

    /// <summary>Whether a tap could fire some block.</summary>
    public bool IsInSelectActiveBlockSwapCoord()
    {
        foreach (QV3MBlock block in _blockList)
        {
            if (block.IsPossibleSelectActiveBlock()) return true;
        }

        return false;
    }

    internal void ClearAllBlockMovePath()
    {
        foreach (QV3MBlock block in _blockList) block.ClearMovePath();
    }

    /// <summary>Turns the merge marks of the last matches into merge points, and drops older points.</summary>
    internal void ClearAndAssignMergePoint()
    {
        foreach (QV3MBlock block in _blockList)
        {
            block.ClearMergePoint();
            block.AssignMergePoint();
        }
    }

    internal void ClearMergePointAndFlag()
    {
        foreach (QV3MBlock block in _blockList) block.ClearMergePointAndFlag();
    }

    /// <summary>Clears the ignore-process marks. The ignore-match marks stay; the automatic moves need them.</summary>
    internal void ClearProcessFlagsAllBlocks()
    {
        foreach (QV3MBlock block in _blockList) block.ClearProcessFlags();
    }

    internal void ClearIgnoreMatchBlockAll()
    {
        foreach (QV3MBlock block in _blockList) block.SetIgnoreMatchBlock(false);
    }

    internal void SetShuffleFlagAllBlocks(bool flag)
    {
        foreach (QV3MBlock block in _blockList) block.SetShuffle(flag);
    }

    /// <summary>
    /// The hit points of the swamp tiles in the 3 x 3 square around a swamp tile, by [column][row]; 0 where there is none.
    /// Null for a block that is no swamp. It tells the presentation how the tiles connect.
    /// </summary>
    public int[][]? GetNeighborSwampBlockInfo(int x, int y)
    {
        if (GetSwampHp(x, y) == null) return null;

        var hp = new int[3][];
        for (int dx = -1; dx <= 1; dx++)
        {
            hp[dx + 1] = [GetSwampHp(x + dx, y - 1) ?? 0, GetSwampHp(x + dx, y) ?? 0, GetSwampHp(x + dx, y + 1) ?? 0];
        }

        return hp;
    }

    public int[][]? GetNeighborSwampBlockInfo(QVCoordinate coord) => GetNeighborSwampBlockInfo(coord.x, coord.y);

    private int? GetSwampHp(int x, int y)
    {
        QV3MBlock? block = GetBlock(x, y);
        return block != null && block.GetBlockTypeExt() == BlockTypeExt.Swamp ? block.CurrHp : null;
    }
}
