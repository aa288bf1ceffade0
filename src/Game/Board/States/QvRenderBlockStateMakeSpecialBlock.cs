/*
 * Runs in every block of the match at once, with the same target in the arguments. Each block
 * moves to the target's cell; the absorbed ones shrink and vanish there, while the target swells
 * in place and takes on its special look. The state then has a second phase, the birth animation,
 * which begins when _bornUntil is set and ends the state when that time is reached.
 */
using Game.Board.Blocks;
using Game.Board.Views;
using QvEngine;

namespace Game.Board.States;

/// <summary>The blocks of a large match are drawn into one of them, which swells and comes out as a special block.</summary>
internal sealed class QvRenderBlockStateMakeSpecialBlock(QvRenderBlock block) : StateWith<QvRenderBlockStateArgsMakeSpecialBlock>(block)
{
    private const float AbsorbedScale = 0.6f;
    private const float SwollenScale = 1.2f;

    private float? _bornUntil;

    /// <summary>The next fall need not wait for the new block's flourish.</summary>
    public override bool IsDirecting => _bornUntil == null;

    public bool IsAbsorbed => Args.Target != Block;

    public override void Exit()
    {
        Block.SetScale(1);
        Block.SetAlpha(1);
    }

    protected override void Do_Enter()
    {
        _bornUntil = null;
        Block.SetAlpha(Tuning.m_MakeSpecialBlockMoveSpriteBlockAlpha);
        Block.ModSpriteDepthFromMax(0);
        // The target is raised after the block itself, so it is the last one raised whichever
        // block enters last.
        Args.Target.ModSpriteDepthFromMax(0);
    }

    protected override void Do_Update()
    {
        if (_bornUntil != null)
        {
            if (UpdateTime >= _bornUntil) SetEndStateFlag();
            return;
        }

        float progress = Progress(Args.DirectStartDelayTime, Args.MoveDurationTime);
        // For the target both ends are the same cell, so it stands still.
        Block.SetUIBlockPositionByCoord(Between(Block.Coord, Args.Target.Coord, Ease.InQuad(progress)));
        Block.SetScale(float.Lerp(1, IsAbsorbed ? AbsorbedScale : SwollenScale, Ease.InQuad(progress)));
        if (progress < 1) return;

        if (IsAbsorbed) Block.Vanish();
        else BecomeSpecial();
    }

    private void BecomeSpecial()
    {
        Block.SetScale(1);
        Block.SetAlpha(1);
        Block.SetBlockInfo(Args.Special);
        Block.ShowBirth();
        Block.PlayBlockObjectAnimationAll(QvUIBlockAnimationState.MakeSpecialBlock, forceStop: false);
        // Setting this also turns IsDirecting false. With a length of 0 the state ends at the next
        // update.
        _bornUntil = UpdateTime + Block.GetBlockObjectAnimationLength(QvUIBlockAnimationState.MakeSpecialBlock);
    }
}
