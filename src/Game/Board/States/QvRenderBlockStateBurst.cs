/*
 * Drives a burst from the state's time alone: the block swells, then shrinks to nothing, throws
 * its crumbs once and vanishes. BurstKind changes only the length of the swelling, so a match is
 * gone after 0.18 seconds and a hit after 0.115.
 */
using Game.Board.Blocks;
using QvEngine;

namespace Game.Board.States;

/// <summary>A block swells and is gone. The fall waits for it, which gives every step of a cascade its beat.</summary>
internal sealed class QvRenderBlockStateBurst(QvRenderBlock block) : StateWith<BurstKind>(block)
{
    private const float SwollenScale = 1.15f;
    private const float MatchSwellTime = 0.1f;
    private const float HitSwellTime = 0.035f;
    private const float CollapseTime = 0.08f;

    private bool _hasCrumbled;

    protected override void Do_Enter()
    {
        _hasCrumbled = false;
        Block.ModSpriteDepthFromMax(0);
    }

    protected override void Do_Update()
    {
        float swellTime = Args == BurstKind.Match ? MatchSwellTime : HitSwellTime;
        float collapsed = Progress(swellTime, CollapseTime);
        // Collapse stays 0 until the swelling is complete; halfway through it the scale is 1.15 *
        // 0.5 = 0.575.
        Block.SetScale(float.Lerp(1, SwollenScale, Ease.OutQuad(Progress(0, swellTime))) * (1 - collapsed));
        if (collapsed > 0 && !_hasCrumbled)
        {
            _hasCrumbled = true;
            Block.ThrowCrumbs();
        }

        if (collapsed >= 1) Block.Vanish();
    }
}
