using Game.Board.Blocks;
using Game.Board.Views;

namespace Game.Board.States;

/// <summary>The heartbeat of a hint. It lasts until it is taken back or another state begins.</summary>
internal sealed class QvRenderBlockStatePossibleSwap(QvRenderBlock block) : QvRenderBlockState(block)
{
    public override bool IsDirecting => false;

    public override void Exit() => Block.StopBlockAnimation();

    protected override void Do_Enter() => Block.PlayBlockObjectAnimationAll(QvUIBlockAnimationState.PossibleSwap);

    protected override void Do_Update()
    {
    }
}
