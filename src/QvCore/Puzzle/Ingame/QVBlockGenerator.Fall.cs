using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame;

/// <summary>
/// The fall. It runs in steps; in each, a block moves at most one cell, straight towards row 0 or diagonally around an obstacle, and notes
/// the move in its path. New blocks enter at the last row.
/// </summary>
public sealed partial class QVBlockGenerator
{
    private const int MaxFallNumber = 1000;

    // New blocks come from this far outside the board.
    private const int EntryDistance = 11;

    // Which neighbour column helps out first. It changes with every fall, so that neither side runs dry.
    private bool _isRightStepDown = true;

    /// <summary>Lets everything fall and refills the board. The answer is whether any block moved or entered.</summary>
    internal bool FullStepDown()
    {
        CheckAndAddSupplyForRepeatBlock();
        board.ClearAllBlockMovePath();
        board.ClearAndAssignMergePoint();

        int step = 0;
        while (step < MaxFallNumber && StepDown(step)) step++;

        if (step == 0) return false;

        _isRightStepDown = !_isRightStepDown;
        return true;
    }

    private bool StepDown(int step)
    {
        bool isMoved = BlockEmptyStepAll(step);
        bool isSupplied = SupplyBlock(step);
        foreach (QV3MBlock block in board.BlockList) block.SetMovingReserveBlock(false);

        return isMoved || isSupplied;
    }

    private bool BlockEmptyStepAll(int step)
    {
        bool isMoved = false;
        for (int x = 0; x < board.EndX; x++)
        {
            for (int y = 0; y < board.EndY; y++)
            {
                QV3MBlock block = board.GetBlock(x, y)!;
                block.SetPassFall(step);
                isMoved |= FillFromBehind(block, x, y, step);
            }
        }

        return isMoved;
    }

    /// <summary>After a diagonal step: fills the cell that it left and those behind, as far as this step has already passed them.</summary>
    private void RefillPassedCells(int x, int y, int step)
    {
        for (; board.GetBlock(x, y) is { } block; y++)
        {
            if (block.GetPassFall() < step) continue;

            block.SetPassFall(step);
            FillFromBehind(block, x, y, step);
        }
    }

    private bool FillFromBehind(QV3MBlock empty, int x, int y, int step)
    {
        if (empty.GetBlockType() != BlockType.Empty || empty.GetCheckFall() >= step || HasSupplyPosition(x, y)) return false;

        QV3MBlock? behind = board.GetBlock(x, y + 1);
        if (behind != null && behind.IsFallBlock())
        {
            // A block that has already moved comes in a later step.
            if (behind.GetCheckFall() >= step) return false;

            board.MoveBlock(x, y + 1, x, y);
            AddMovePathToBlock(empty, behind, new QVCoordinate(x, y + 1), new QVCoordinate(x, y), step);
            empty.SetMovingReserveBlock(false);
            return true;
        }

        if (behind != null && behind.GetBlockType() == BlockType.Empty && ReserveForDirectFall(x, y)) return false;
        if (empty.IsMovingReserveBlock()) return false;

        int side = _isRightStepDown ? 1 : -1;
        return BlockEmptyStepSide(empty, new QVCoordinate(x, y), side, step) || BlockEmptyStepSide(empty, new QVCoordinate(x, y), -side, step);
    }

    private bool BlockEmptyStepSide(QV3MBlock empty, QVCoordinate cell, int side, int step)
    {
        QVCoordinate source = QvPuzzleUtil.GetSideStepCoord(cell, side);
        QV3MBlock? block = board.GetBlock(source);
        if (block == null || block.GetCheckFall() >= step || !block.IsFallBlock()) return false;

        board.MoveBlock(source.x, source.y, cell.x, cell.y);
        block.AddMovePath(step, source, cell, true, step);
        block.SetCheckFall(step);
        block.SetVerticalFallBlock(false);
        empty.SetMovingReserveBlock(false);
        empty.SetSidestepedBlock(true);
        empty.SetSidestepedTurn(step);
        RefillPassedCells(source.x, source.y, step);
        return true;
    }

    /// <summary>Notes a straight fall. A block that falls into a cell left by a diagonal step carries that mark on.</summary>
    private static void AddMovePathToBlock(QV3MBlock empty, QV3MBlock block, QVCoordinate from, QVCoordinate to, int step)
    {
        int last = block.GetMovePathLength() - 1;
        bool isVertical = last >= 0 && block.GetMovePath(last) is { } before
            && before.turn == step - 1 && before.sCoord.x == from.x && before.eCoord.x == from.x;

        block.AddMovePath(step, from, to, empty.IsSidestepedBlock(), empty.GetSidestepedTurn());
        block.SetCheckFall(step);
        block.SetVerticalFallBlock(isVertical);
    }

    /// <summary>Keeps a column of two or more empty cells free of diagonal blocks in this step, when its own blocks will fill it.</summary>
    private bool ReserveForDirectFall(int x, int y)
    {
        if (GetEmptyCountForDirectFall(x, y) <= 1) return false;

        for (; board.GetBlock(x, y) is { } block; y++)
        {
            block.SetMovingReserveBlock(true);
            if (HasSupplyPosition(x, y)) break;
        }

        return true;
    }

    /// <summary>The empty cells up to the next block that falls or to the supply; -1 when something stands in the way.</summary>
    private int GetEmptyCountForDirectFall(int x, int y)
    {
        int count = 0;
        for (; board.GetBlock(x, y) is { } block; y++)
        {
            if (block.GetBlockType() != BlockType.Empty) return block.IsFallBlock() ? count : -1;

            count++;
            if (HasSupplyPosition(x, y)) return count;
        }

        return count;
    }

    private bool SupplyBlock(int step)
    {
        bool isSupplied = false;
        int y = board.EndY - 1;
        for (int x = 0; x < board.MaxWidth; x++)
        {
            // Without a block to make, the cell stays empty and counts as no supply; otherwise the fall would never end.
            QV3MBlock? block = AddBlock(x, y);
            if (block == null) continue;

            block.AddMovePath(step, new QVCoordinate(x, y + EntryDistance), new QVCoordinate(x, y), false, -1);
            block.SetCheckFall(step);
            isSupplied = true;
        }

        return isSupplied;
    }

    /// <summary>Makes a new block of the empty one at the position. Null when it is not empty or there is no block to make.</summary>
    internal QV3MBlock? AddBlock(int x, int y)
    {
        QV3MBlock? block = board.GetBlock(x, y);
        if (block == null || block.GetBlockType() != BlockType.Empty) return null;

        block.Init();
        bool isQueued = _supplyGenQueue.Count > 0;
        QVBlockGenTypeInfo? info = GetAddBlockGenTypeInfo(useQueue: true, useRequested: true);
        if (info == null) return null;

        block.SetBlockInfo(info.BlockType, info.BlockTypeExt, BlockCoveredType.None, 1, 0);
        block.InitGimmickTurnValue(info.Turn);
        if (isQueued && _isFilling) _keptBlocks.Add(block);

        infoData.Register_UseTurnBlock(block);
        messageDelivery.Send(new QVMsgBlockCreate
        {
            BlockId = block.GetID(),
            BlockType = info.BlockType,
            BlocktypeExt = info.BlockTypeExt,
            LeftTurn = info.Turn,
        });
        return block;
    }

    private bool HasSupplyPosition(int x, int y) => board.GetSupplyType(x, y) == SupplyType.Normal;
}
