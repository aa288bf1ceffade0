using Game.Board.Blocks;

namespace Game.Board.States;

/// <summary>A refused swap. The rules do not wait for it: the player may try the next move at once.</summary>
internal sealed class QvRenderBlockStateSwapFailed(QvRenderBlock block) : StateWith<QvRenderBlockStateArgsSwapFailed>(block)
{
    public override bool IsDirecting => false;

    public override void Exit() => Block.SetScale(1);

    protected override void Do_Enter()
    {
        Block.LeanTowards(Args.Dest, Tuning.m_BlockSwapFailedMoveFactor, Args.MoveTime);
        if (Args.Forward) Block.ModSpriteDepthFromMax(0);
    }

    protected override void Do_Update()
    {
        float progress = Progress(0, Args.MoveTime);
        Block.SetScale(QvRenderBlockStateSwapSuccess.PassingScale(Args.Forward, Arch(progress)));
        if (progress >= 1) SetEndStateFlag();
    }
}
