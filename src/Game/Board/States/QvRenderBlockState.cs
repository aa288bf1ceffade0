using System.Numerics;
using Game.Board.Blocks;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Module;
using QvEngine;

namespace Game.Board.States;

/// <summary>One movement of a block, driven by time. A block is in one state at most, and has one object of each for life.</summary>
internal abstract class QvRenderBlockState(QvRenderBlock block)
{
    /// <summary>Whether the rules have to wait for this movement.</summary>
    public virtual bool IsDirecting => true;

    public bool IsEndState { get; private set; }

    protected static QvPuzzlePropertyData Tuning => QvClientPuzzlePropertyData.Instance;

    protected QvRenderBlock Block => block;

    /// <summary>Game seconds since the state was entered.</summary>
    protected float UpdateTime { get; private set; }

    public void Enter()
    {
        (UpdateTime, IsEndState) = (0, false);
        Do_Enter();
    }

    public void Update()
    {
        UpdateTime += Time.Delta;
        Do_Update();
    }

    /// <summary>Also runs when another state takes over, so it must leave the block as the movement's end would.</summary>
    public virtual void Exit()
    {
    }

    protected abstract void Do_Enter();

    protected abstract void Do_Update();

    protected void SetEndStateFlag() => IsEndState = true;

    protected void ResetUpdateTime() => UpdateTime = 0;

    /// <summary>From 0 to 1 over a span of the state's time.</summary>
    protected float Progress(float start, float duration) =>
        duration > 0 ? Math.Clamp((UpdateTime - start) / duration, 0, 1) : UpdateTime >= start ? 1 : 0;

    /// <summary>Up from 0 to 1 and down again, while the progress goes from 0 to 1.</summary>
    protected static float Arch(float progress) => MathF.Sin(progress * MathF.PI);

    protected static Vector2 Between(QVCoordinate from, QVCoordinate to, float progress) =>
        Vector2.Lerp(QVPuzzleUtil.ToVector2(from), QVPuzzleUtil.ToVector2(to), progress);
}
