/*
 * Scans row 0 once, destroys the blocks found there in one call, and ends in the same step. The
 * list also supplies the count for the end message, so it is emptied on entering and not after the
 * destruction.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Removes the butterflies and eggs that have reached the top row.</summary>
internal sealed class QvPuzzleProcessorTopRechedBlockDestroy(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.TopReachedBlockDestroy, parts)
{
    private const float DestroyDelaySeconds = 0.2f;

    private readonly List<QV3MBlock> _reachedBlocks = [];

    private protected override void Begin(QvPuzzleProcessorArgs? args) => _reachedBlocks.Clear();

    private protected override bool Execute()
    {
        for (int x = 0; x < Board.MaxWidth; x++)
        {
            // Each column must have a block object in row 0, since the result is used without a
            // null check.
            QV3MBlock block = Board.GetBlock(x, 0)!;
            if (!block.IsIgnoreProcessBlock() && block.IsTopReachedDestroyPossibleBlock()) _reachedBlocks.Add(block);
        }

        // Without a find there is no destroy call, and the message reports no success and a count
        // of 0.
        if (_reachedBlocks.Count > 0) BlockProcess.DestroyBlockList(_reachedBlocks, DestroyDelaySeconds, EBlockDestroyReason.ReachedYZero, true);
        return false;
    }

    private protected override void Do_Exit() =>
        Messages.Send(new QVMsgEndTopReachedBlockDestroyProcess { IsSuccess = _reachedBlocks.Count > 0, DestroyedBlockCount = _reachedBlocks.Count });
}
