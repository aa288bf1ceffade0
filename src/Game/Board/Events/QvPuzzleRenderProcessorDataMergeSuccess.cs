using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>The player pushed one special block into another.</summary>
internal sealed class QvPuzzleRenderProcessorDataMergeSuccess() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.MergeSuccess)
{
    public BlockSnapshot SrcTargetInfo { get; private set; }
    public BlockSnapshot DestTargetInfo { get; private set; }

    /// <summary>Whether the merge is seen halfway between the two, and not where the second one stands.</summary>
    public bool IsUseCenterPos { get; private set; }

    public void Set(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, bool isUseCenterPos = false) =>
        (SrcTargetInfo, DestTargetInfo, IsUseCenterPos) = (BlockSnapshot.Of(src), BlockSnapshot.Of(dest), isUseCenterPos);
}
