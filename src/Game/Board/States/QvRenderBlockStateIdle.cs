/*
 * Alternates between a random rest and one run of the block's emotion animation. Both phases share
 * _waitTime, which is measured from the last reset of the state's time, and _isStirring tells
 * which of them is running.
 */
using Game.Board.Blocks;
using Game.Board.Views;
using QvEngine;

namespace Game.Board.States;

/// <summary>A block that has been left alone stirs now and then. The state never ends by itself.</summary>
internal sealed class QvRenderBlockStateIdle(QvRenderBlock block) : QvRenderBlockState(block)
{
    private float _waitTime;
    private bool _isStirring;

    public override bool IsDirecting => false;

    public override void Exit()
    {
        // Only an animation that this state began is stopped here.
        if (_isStirring) Block.StopBlockAnimation();
    }

    protected override void Do_Enter() => Rest();

    protected override void Do_Update()
    {
        if (UpdateTime < _waitTime) return;
        ResetUpdateTime();
        if (_isStirring)
        {
            Block.StopBlockAnimation();
            Rest();
        }
        else
        {
            Stir();
        }
    }

    private void Rest()
    {
        _isStirring = false;
        _waitTime = Chance.Range(Tuning.m_BlockEmotionAnimationStartTimeMin, Tuning.m_BlockEmotionAnimationStartTimeMax);
    }

    private void Stir()
    {
        QvUIBlockObjectType kind = QvPuzzleUIUtils.ConvertToBlockObjectType(Block.BlockType, Block.BlockTypeExt);
        float length = kind == QvUIBlockObjectType.None ? 0 : Block.GetBlockObjectAnimationLength(kind, QvUIBlockAnimationState.Emotion);
        // Without an animation to play, the block stays at rest and _waitTime keeps its value, so
        // the next try comes after the same wait again.
        if (length <= 0) return;

        (_isStirring, _waitTime) = (true, length);
        Block.PlayBlockObjectAnimation(kind, QvUIBlockAnimationState.Emotion);
    }
}
