using QvCore.Puzzle.Ingame.MatchingFinder;

namespace QvCore.Puzzle.Ingame;

/// <summary>The first fill of a stage that limits how many blocks of a colour may stand on the board. Such stages have no fixed blocks.</summary>
public sealed partial class QVBlockGenerator
{
    private readonly QVBlockGenTypeInfo[] _colors =
    [
        new(BlockType.Red, BlockTypeExt.Normal, 0, 0, 1, 0),
        new(BlockType.Green, BlockTypeExt.Normal, 0, 0, 1, 0),
        new(BlockType.Purple, BlockTypeExt.Normal, 0, 0, 1, 0),
        new(BlockType.Yellow, BlockTypeExt.Normal, 0, 0, 1, 0),
        new(BlockType.Blue, BlockTypeExt.Normal, 0, 0, 1, 0),
    ];

    private readonly List<QVBlockGenTypeInfo> _openColors = [];

    internal void FillBlocksWithLimitCount(QVBlockMatchingFinder finder, Dictionary<BlockType, int> limitCountInfo, bool showFullStepDown)
    {
        BringInFirstBlocks(showFullStepDown);
        _keptBlocks.Clear();
        for (int round = 0; round < LimitedFillRounds; round++)
        {
            ForceReplaceBlocksWithLimitCount(limitCountInfo);
            bool isPlaced = PlacementBlockNotMatchAllWithLimitCount(limitCountInfo);
            int moves = finder.GetPossibleMatchCount(board.StartX, board.EndX, board.StartY, board.EndY);
            if (isPlaced && IsLimitingCount(limitCountInfo) && moves > 0) return;
        }
    }

    /// <summary>Draws a new block for every cell among the colours that are below their limit. Without such a colour the rest stays empty.</summary>
    internal void ForceReplaceBlocksWithLimitCount(Dictionary<BlockType, int> limitCountInfo)
    {
        foreach (QV3MBlock block in board.BlockList) block.SetBlockInfo(BlockType.Empty, BlockTypeExt.None, BlockCoveredType.None, 1, 0);

        foreach (QV3MBlock block in board.BlockList)
        {
            FindOpenColors(limitCountInfo);
            QVBlockGenTypeInfo? info = Pick(_openColors);
            if (info != null) SetGenBlockInfo(block, info);
        }
    }

    /// <summary>Breaks up the ready matches with colours that are below their limit when it begins.</summary>
    internal bool PlacementBlockNotMatchAllWithLimitCount(Dictionary<BlockType, int> limitCountInfo)
    {
        FindOpenColors(limitCountInfo);
        return PlacementBlockNotMatchAll(_openColors);
    }

    internal bool IsLimitingCount(Dictionary<BlockType, int> limitCountInfo) =>
        limitCountInfo.All(limit => board.GetBlockCountByBlockType(limit.Key) <= limit.Value);

    private void FindOpenColors(Dictionary<BlockType, int> limitCountInfo)
    {
        _openColors.Clear();
        foreach (QVBlockGenTypeInfo color in _colors)
        {
            bool isLimited = limitCountInfo.TryGetValue(color.BlockType, out int limit);
            if (!isLimited || board.GetBlockCountByBlockType(color.BlockType) < limit) _openColors.Add(color);
        }

        foreach (QVBlockGenTypeInfo color in _openColors) color.Set(color.BlockType, BlockTypeExt.Normal, 1f / _openColors.Count, 0, 1, 0);
    }
}
