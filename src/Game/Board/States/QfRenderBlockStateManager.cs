/*
 * Holds one object of each state for a single block and hands that same block to all of them.
 * Since the objects are entered again and again, a state has to reset its own fields in Do_Enter,
 * or the last movement would leak into the next.
 */
using Game.Board.Blocks;

namespace Game.Board.States;

/// <summary>The states of one block, made once so that no move allocates.</summary>
internal sealed class QfRenderBlockStateManager(QvRenderBlock block)
{
    public QvRenderBlockStateIdle Idle { get; } = new(block);
    public QvRenderBlockStateSwapSuccess SwapSuccess { get; } = new(block);
    public QvRenderBlockStateSwapFailed SwapFailed { get; } = new(block);
    public QvRenderBlockStateFullStepDown FullStepDown { get; } = new(block);
    public QvRenderBlockStateDebugFullStepDown DebugFullStepDown { get; } = new(block);
    public QvRenderBlockStateShuffle Shuffle { get; } = new(block);
    public QvRenderBlockStatePossibleSwap PossibleSwap { get; } = new(block);
    public QvRenderBlockStateMakeSpecialBlock MakeSpecialBlock { get; } = new(block);
    public QvRenderBlockStateBurst Burst { get; } = new(block);
}
