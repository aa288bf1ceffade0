using System.Numerics;
using Game.Board.Blocks;
using QvCore.Puzzle.Common;
using QvEngine;

namespace Game.Board.States;

/// <summary>The flight to a new cell. All blocks shrink and keep to one side of their way, so that they swirl past each other.</summary>
internal sealed class QvRenderBlockStateShuffle(QvRenderBlock block) : StateWith<QvRenderBlockStateArgsShuffle>(block)
{
    private const float FlyingScale = 0.55f;

    /// <summary>How far the way bends, as a share of its length, and in cells at most: a long way along the edge stays on the board.</summary>
    private const float Bend = 0.2f;
    private const float MaxBend = 0.4f;

    public override void Exit()
    {
        Block.SetUIBlockPositionByCoord(QVPuzzleUtil.ToVector2(Args.Dest));
        Block.SetScale(1);
    }

    protected override void Do_Enter() => Block.ModSpriteDepthFromMax(0);

    protected override void Do_Update()
    {
        float progress = Progress(Args.ReturnDelayTime, Args.MoveToDestTime);
        float covered = Tuning.m_BlockShuffleMoveAnim.Evaluate(progress);
        Vector2 way = QVPuzzleUtil.ToVector2(Args.Dest - Args.Start);
        Vector2 aside = new Vector2(way.Y, -way.X) * Math.Min(Bend, MaxBend / Math.Max(1, way.Length()));
        Block.SetUIBlockPositionByCoord(Between(Args.Start, Args.Dest, covered) + (aside * Arch(covered)));
        Block.SetScale(float.Lerp(1, FlyingScale, Ease.OutCubic(Arch(progress))));
        if (progress < 1) return;

        Block.Land(1);
        SetEndStateFlag();
    }
}
