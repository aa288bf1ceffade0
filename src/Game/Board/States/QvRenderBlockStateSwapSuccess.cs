using Game.Board.Blocks;
using QvCore.Puzzle.Common;
using QvEngine;

namespace Game.Board.States;

/// <summary>The slide of a swap: the block under the finger lifts off the board, the other ducks beneath it.</summary>
internal sealed class QvRenderBlockStateSwapSuccess(QvRenderBlock block) : StateWith<QvRenderBlockStateArgsSwapSuccess>(block)
{
    /// <summary>The size of a block that passes another, where 1 is the middle of the way.</summary>
    public static float PassingScale(bool isForward, float height) => 1 + ((isForward ? height : -height) * (Tuning.m_BlockSwapMoveMaxScale - 1));

    public override void Exit()
    {
        Block.SetUIBlockPositionByCoord(QVPuzzleUtil.ToVector2(Args.Dest));
        Block.SetScale(1);
    }

    protected override void Do_Enter()
    {
        if (Args.Forward) Block.ModSpriteDepthFromMax(0);
    }

    protected override void Do_Update()
    {
        float progress = Progress(Args.DelayTime, Args.MoveTime);
        Block.SetUIBlockPositionByCoord(Between(Args.Start, Args.Dest, Ease.InOutSine(progress)));
        Block.SetScale(PassingScale(Args.Forward, Arch(progress)));
        if (UpdateTime >= Args.DelayTime + Args.MoveTime + Tuning.m_BlockSwapSuccessEndFreezeTime) SetEndStateFlag();
    }
}
