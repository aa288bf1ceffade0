using Game.Board.Blocks;
using Game.Board.Views;
using QvCore.Puzzle.Common;

namespace Game.Board.States;

/// <summary>
/// The heartbeat of a hint. The block that is to be moved also leans towards the cell that it is told. It lasts until it is taken back
/// or another state begins.
/// </summary>
internal sealed class QvRenderBlockStatePossibleSwap(QvRenderBlock block) : StateWith<QVCoordinate>(block)
{
    private const float LeanInterval = 1.1f;
    private const float LeanSeconds = 0.5f;
    private const float LeanUnits = 30;

    private float _nextLean;

    public override bool IsDirecting => false;

    public override void Exit()
    {
        Block.StopBlockAnimation();
        Block.StopLeaning();
    }

    protected override void Do_Enter()
    {
        _nextLean = 0;
        Block.PlayBlockObjectAnimationAll(QvUIBlockAnimationState.PossibleSwap);
        if (Args != Block.Coord) Block.ModSpriteDepthFromMax(0);
    }

    protected override void Do_Update()
    {
        if (Args == Block.Coord || UpdateTime < _nextLean) return;
        _nextLean += LeanInterval;
        Block.LeanTowards(Args, LeanUnits, LeanSeconds);
    }
}
