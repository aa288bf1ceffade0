using Game.Board.Views;
using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A gimmick or a cover acts.</summary>
internal sealed class QvPuzzleRenderProcessorDataPlayBlockAnimation() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.PlayBlockAnimation)
{
    public uint BlockID { get; private set; }
    public QvUIBlockAnimationState AnimationState { get; private set; }

    /// <summary>The part of the block that acts; none for all of them.</summary>
    public QvUIBlockObjectType Target { get; private set; }

    public void Set(uint blockID, QvUIBlockAnimationState animationState, QvUIBlockObjectType target) =>
        (BlockID, AnimationState, Target) = (blockID, animationState, target);
}
