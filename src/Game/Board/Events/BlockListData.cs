/*
 * Carries the blocks of one event as snapshots, which Set takes afresh from the live blocks.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>An event that befalls several blocks.</summary>
internal abstract class BlockListData(QvPuzzleRenderProcessorType processorType) : QvPuzzleRenderProcessorData(processorType)
{
    /// <summary>
    /// A starting capacity, not a limit.
    /// </summary>
    private const int UsualCount = 8;

    public List<BlockSnapshot> Blocks { get; } = new(UsualCount);

    public void Set(List<QV3MBlockExtInfo> blocks)
    {
        // Clearing keeps the list's storage for the next event.
        Blocks.Clear();
        foreach (QV3MBlockExtInfo block in blocks) Blocks.Add(BlockSnapshot.Of(block));
    }
}
