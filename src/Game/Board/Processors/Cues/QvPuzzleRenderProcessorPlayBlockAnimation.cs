using Game.Board.Events;
using Game.Board.States;
using Game.Board.Views;

namespace Game.Board.Processors.Cues;

/// <summary>
/// Lets a gimmick or a cover act. The rules wait for a cover, and for a gimmick only in its last turn: it must not leave in the middle of its shot.
/// </summary>
internal sealed class QvPuzzleRenderProcessorPlayBlockAnimation : ProcessorOf<QvPuzzleRenderProcessorDataPlayBlockAnimation>
{
    protected override void Do_StartDirect()
    {
        if (Blocks.GetRenderBlock(Data.BlockID) is not { IsLeaving: false } block) return;

        block.ResetIdleUpdateTime();
        block.ModSpriteDepthFromMax(0);
        if (Data.Target != QvUIBlockObjectType.None)
        {
            block.PlayBlockObjectAnimation(Data.Target, Data.AnimationState);
            WaitEndTime = block.GetBlockObjectAnimationLength(Data.Target, Data.AnimationState);
            return;
        }

        block.PlayBlockObjectAnimationAll(Data.AnimationState);
        if (block.Look.GimmickCurrValue01 <= 1) WaitEndTime = block.GetBlockObjectAnimationLength(Data.AnimationState);
    }

    protected override void Do_Update()
    {
        base.Do_Update();

        // No other event follows for a gimmick whose turns are over.
        if (IsEndDirect && Data.AnimationState == QvUIBlockAnimationState.DestroyBlock && Blocks.GetRenderBlock(Data.BlockID) is { IsLeaving: false } block)
        {
            Services.RenderProcess.ShowFate(block, BurstKind.Hit);
        }
    }
}
