using System.Numerics;
using Game.Board.Blocks;
using Game.Board.Effects;
using Game.Board.Events;
using Game.Board.States;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Module;
using QvEngine;

namespace Game.Board.Processors;

/// <summary>
/// Shows one event at a time: starts the blocks' movements, effects and sounds, and holds the rules back until it ends.
/// Most end at their first update, because what they started goes on by itself.
/// </summary>
internal abstract class QvPuzzleRenderProcessor
{
    public QvPuzzleRenderProcessorData? ProcessorData { get; private set; }

    public bool IsEndDirect { get; private set; }

    protected static QvPuzzlePropertyData Tuning => QvClientPuzzlePropertyData.Instance;

    /// <summary>Seconds since the start, or since <see cref="ResetUpdateTime"/>.</summary>
    protected float UpdateTime { get; private set; }

    /// <summary>How long the processor lasts, unless it has an update of its own.</summary>
    protected float WaitEndTime { get; set; }

    protected BoardServices Services { get; private set; } = null!;

    protected QvRenderBlockManager Blocks => Services.Blocks;

    protected QvPuzzleUIEffectFactory Effects => Services.Effects;

    public void Initialize(BoardServices services) => Services = services;

    public void StartDirect(QvPuzzleRenderProcessorData data)
    {
        (ProcessorData, IsEndDirect, UpdateTime, WaitEndTime) = (data, false, 0, 0);
        Do_StartDirect();
    }

    public void Update()
    {
        if (IsEndDirect) return;
        UpdateTime += Time.Delta;
        Do_Update();
    }

    public void SetEndDirectFlag() => IsEndDirect = true;

    public void EndDirect() => ProcessorData = null;

    protected abstract void Do_StartDirect();

    protected virtual void Do_Update()
    {
        if (UpdateTime >= WaitEndTime) SetEndDirectFlag();
    }

    protected void ResetUpdateTime() => UpdateTime = 0;

    protected void MinusUpdateTime(float time) => UpdateTime = MathF.Max(0, UpdateTime - time);

    protected Vector2 WorldPosition(QVCoordinate cell) => Services.Cells.ConvertCellPosToWorldPosition(cell);

    /// <summary>
    /// The cell's centre or, at the edge of the board, a place further inside its row or column, so that what is larger than a block stays
    /// on the screen.
    /// </summary>
    protected Vector2 PositionWithRoom(QVCoordinate cell, float roomInCells, bool isHorizontal)
    {
        static float Inside(int place, int count, float room) => Math.Clamp(place, Math.Min(room, (count - 1) / 2f), Math.Max(count - 1 - room, (count - 1) / 2f));
        return isHorizontal
            ? Services.Cells.ConvertCellPosToWorldPosition(Inside(cell.x, Services.Cells.BoardWidth, roomInCells), cell.y)
            : Services.Cells.ConvertCellPosToWorldPosition(cell.x, Inside(cell.y, Services.Cells.BoardHeight, roomInCells));
    }

    /// <summary>Lets the whole board tremble under a blast.</summary>
    protected void ShakeBoard(bool isHeavy) => Services.MainView.PlayBoardAnim(isHeavy ? "Shake" : "Nudge");

    protected static void PlayClip(string clipName) => QVIngameSoundSystem.PlaySoundClipOneInSameTime(clipName);

    /// <summary>Slides a block from its cell to another one. The forward block passes over the other.</summary>
    protected static void DirectSwapSuccess(QvRenderBlock block, QVCoordinate dest, float delayTime, float moveTime, bool isForward) =>
        block.SetCurrentState(block.States.SwapSuccess, new QvRenderBlockStateArgsSwapSuccess(block.Coord, dest, delayTime, moveTime, isForward));
}
