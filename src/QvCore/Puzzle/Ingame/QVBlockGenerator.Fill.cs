using QvCore.Puzzle.Ingame.MatchingFinder;

namespace QvCore.Puzzle.Ingame;

/// <summary>The first fill of a board: no ready match, and a move for the player.</summary>
public sealed partial class QVBlockGenerator
{
    private const int FillRounds = 100;
    private const int SpecialFillRounds = 300;
    private const int PlacementsPerRound = 31;
    private const int LimitedFillRounds = 10000;

    private readonly List<QVBlockGenTypeInfo> _candidates = [];

    // During a fill: the blocks of the stage map and those that waited in line. A new try keeps what they are.
    private readonly List<QV3MBlock> _keptBlocks = [];
    private bool _isFilling;

    /// <summary>Fills the empty cells and tries again until the player has a move.</summary>
    internal void FillBlocks(QVBlockMatchingFinder finder, bool showFullStepDown)
    {
        BringInFirstBlocks(showFullStepDown);
        for (int round = 0; round < FillRounds; round++)
        {
            // The search is not left out after a failed placement: it marks blocks, and the next placement minds the marks.
            bool isPlaced = PlacementBlockNotMatchAll();
            int moves = finder.GetPossibleMatchCount(board.StartX, board.EndX, board.StartY, board.EndY);
            if (isPlaced && moves > 0) return;

            board.ClearAllBlockMovePath();
            ForceReplaceBlocks();
        }
    }

    /// <summary>The same, until some move makes a special block. The last of the tries may leave a ready match.</summary>
    internal void FillBlocksUntilSpecialMatchPossile(QVBlockMatchingFinder finder, bool showFullStepDown)
    {
        BringInFirstBlocks(showFullStepDown);
        for (int round = 0; ; round++)
        {
            for (int i = 0; i < PlacementsPerRound && !PlacementBlockNotMatchAll(); i++) { }

            int moves = finder.GetPossibleMatchCountSpecialBlocks(board.StartX, board.EndX, board.StartY, board.EndY);
            if (round >= SpecialFillRounds || moves > 0) return;

            board.ClearAllBlockMovePath();
            ForceReplaceBlocks();
        }
    }

    /// <summary>Gives every cell that holds no block one of the stage's.</summary>
    internal void ReplacementEmptyBlocksToFallDownBlocks()
    {
        foreach (QV3MBlock block in board.BlockList)
        {
            if (IsVacant(block)) SetRandomGenBlockInfo(block);
        }
    }

    internal void SetRandomGenBlockInfo(QV3MBlock block)
    {
        QVBlockGenTypeInfo? info = GetRandomBlockGenTypeInfo();
        if (info != null) SetGenBlockInfo(block, info);
    }

    /// <summary>Draws a new block for every cell. A kept block takes its draw, too, but stays what it is.</summary>
    internal void ForceReplaceBlocks()
    {
        foreach (QV3MBlock block in board.BlockList)
        {
            QVBlockGenTypeInfo? info = GetRandomBlockGenTypeInfo();
            if (info != null && !_keptBlocks.Contains(block)) SetGenBlockInfo(block, info);
        }
    }

    /// <summary>Breaks up the ready matches by changing their blocks. The answer is whether none is left.</summary>
    internal bool PlacementBlockNotMatchAll() => PlacementBlockNotMatchAll(_blockGeneratorInfo.GetBlockGenTypeContainer());

    /// <summary>Whether the block at the position stands in a line of three or a square of its kind.</summary>
    internal bool CheckMatchForSettingBoard(int x, int y)
    {
        QV3MBlock? block = board.GetBlock(x, y);
        if (block == null || !IsPossibleCheckMatch(block)) return false;

        BlockType type = block.GetBlockType();
        bool left = IsMatchable(x - 1, y, type);
        bool right = IsMatchable(x + 1, y, type);
        bool up = IsMatchable(x, y - 1, type);
        bool down = IsMatchable(x, y + 1, type);
        return (left && right) || (up && down)
            || (left && IsMatchable(x - 2, y, type)) || (right && IsMatchable(x + 2, y, type))
            || (up && IsMatchable(x, y - 2, type)) || (down && IsMatchable(x, y + 2, type))
            || (left && up && IsMatchable(x - 1, y - 1, type)) || (right && up && IsMatchable(x + 1, y - 1, type))
            || (left && down && IsMatchable(x - 1, y + 1, type)) || (right && down && IsMatchable(x + 1, y + 1, type));
    }

    internal bool IsPossibleCheckMatch(QV3MBlock block) => block.IsPossibleMatchBlock() && block.IsMatchExtType();

    private static bool IsVacant(QV3MBlock block) => block.GetBlockType() is BlockType.Empty or BlockType.None;

    private static void SetGenBlockInfo(QV3MBlock block, QVBlockGenTypeInfo info) =>
        block.SetBlockInfo(info.BlockType, info.BlockTypeExt, BlockCoveredType.None, 1, 0);

    private void BringInFirstBlocks(bool showFullStepDown)
    {
        _keptBlocks.Clear();
        foreach (QV3MBlock block in board.BlockList)
        {
            if (!IsVacant(block)) _keptBlocks.Add(block);
        }

        if (!showFullStepDown)
        {
            ReplacementEmptyBlocksToFallDownBlocks();
            return;
        }

        _isFilling = true;
        FullStepDown();
        _isFilling = false;
    }

    private bool IsMatchable(int x, int y, BlockType type)
    {
        QV3MBlock? block = board.GetBlock(x, y);
        return block != null && block.GetBlockType() == type && IsPossibleCheckMatch(block);
    }

    private bool PlacementBlockNotMatchAll(List<QVBlockGenTypeInfo> source)
    {
        foreach (QV3MBlock block in board.BlockList)
        {
            if (IsInReadyMatch(block)) BreakUpMatch(block, source);
        }

        foreach (QV3MBlock block in board.BlockList)
        {
            if (IsInReadyMatch(block)) return false;
        }

        return true;
    }

    private bool IsInReadyMatch(QV3MBlock block) => CheckMatchForSettingBoard(block.GetCoord().x, block.GetCoord().y);

    private void BreakUpMatch(QV3MBlock block, List<QVBlockGenTypeInfo> source)
    {
        CalcRandomTempBlockGenTypeInfoList(source);
        bool isKept = _keptBlocks.Contains(block);
        foreach (QVBlockGenTypeInfo candidate in _candidates)
        {
            // Of a kept block only the colour changes: its gimmick or cover belongs to the stage.
            if (isKept) block.SetBlockType(candidate.BlockType);
            else SetGenBlockInfo(block, candidate);

            if (!IsInReadyMatch(block)) return;
        }
    }

    /// <summary>Scrambles the candidates by a fixed number of random swaps; their weights play no part.</summary>
    private void CalcRandomTempBlockGenTypeInfoList(List<QVBlockGenTypeInfo> source)
    {
        _candidates.Clear();
        _candidates.AddRange(source);
        for (int i = 0; i < QvPuzzleDefines.MAX_REFULLDOWN_CHECK_COUNT && _candidates.Count > 0; i++)
        {
            int a = random.GetRandomRangeInt(0, _candidates.Count - 1);
            int b = random.GetRandomRangeInt(0, _candidates.Count - 1);
            (_candidates[a], _candidates[b]) = (_candidates[b], _candidates[a]);
        }
    }
}
