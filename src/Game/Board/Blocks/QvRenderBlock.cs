using Game.Board.States;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Module;
using QvEngine;

namespace Game.Board.Blocks;

/// <summary>
/// The screen's shadow of one block of the rules. It knows what the block looked like at the last event that was shown, moves it through
/// its states and drives its view. Like the rules' block it keeps its id when it is destroyed, and comes back as a new block.
/// </summary>
public sealed partial class QvRenderBlock
{
    private readonly QvRenderBlockManager _manager;
    private BlockSurroundings _surroundings = null!;
    private QvUIBlock? _view;
    private QvRenderBlockState? _currentState;
    private float _idleTime;

    internal QvRenderBlock(QvRenderBlockManager manager)
    {
        _manager = manager;
        States = new QfRenderBlockStateManager(this);
    }

    /// <summary>Whether the rules have to wait for its movement.</summary>
    public bool IsDirecting => _currentState is { IsDirecting: true };

    internal QfRenderBlockStateManager States { get; }

    internal QvRenderBlockState? CurrentState => _currentState;

    /// <summary>Whether it is gone or about to be, so that later events of the same step have nothing to show on it.</summary>
    internal bool IsLeaving => !IsVisible || _currentState is QvRenderBlockStateBurst or QvRenderBlockStateMakeSpecialBlock { IsAbsorbed: true };

    private static QvPuzzlePropertyData Tuning => QvClientPuzzlePropertyData.Instance;

    private QvUIBlock View => _view != null ? _view : throw new InvalidOperationException("The block has no view: it is in the pool, or its board is gone.");

    public QvUIBlock GetUIBlock() => View;

    internal void SetInfo(uint id, BlockSurroundings surroundings)
    {
        ID = id;
        _surroundings = surroundings;
        _view = QvUIBlock.CreateAndActive();
        _view.SetInfo(id, surroundings.InputController);
        _view.SetParent(surroundings.Parent);
        _view.SetDepthControl(surroundings.Depth);

        // Whatever it is now, it will come back as a plain block, and that should not be built in the middle of a cascade.
        _view.ShowBlockObjectType(QvUIBlockObjectType.Normal);
    }

    /// <summary>Makes it an empty block at rest in its cell.</summary>
    internal void ResetInfo()
    {
        DropState();
        (_bounceTime, _punchTime, _rattleTime, _scale) = (null, null, null, 1);
        Look = BlockLook.Empty;
        View.StopAnimation();
        View.ResetInfo();
        ResetUIBlockPosByCurrCoord();
    }

    internal void Vanish()
    {
        ResetInfo();
        SetVisible(false);
    }

    internal void ClearInfo()
    {
        DropState();

        // The view is gone already when the board went down with its scene.
        if (_view != null)
        {
            _view.SetVisible(false);
            _view.Clear();
            _view.DestroyBlockObjectAll();
            _view.SetActive(false);
            _view.EnqueueCache();
        }

        (ID, Coord, Look, IsVisible) = (0, QVCoordinate.ErrorCoord, BlockLook.Empty, false);
        _view = null;
    }

    internal void Update()
    {
        if (_currentState == null)
        {
            _idleTime += Time.Delta;
            if (_idleTime >= Tuning.m_BlockIdleAnimationStartTime) SetCurrentState(States.Idle);
        }

        _currentState?.Update();
        if (_currentState is { IsEndState: true }) StopState();
        UpdateBounce();
        UpdatePunch();
        UpdateRattle();
    }

    internal void SetCurrentState<TArgs>(StateWith<TArgs> state, TArgs args)
        where TArgs : struct
    {
        // Also when it is the same state: the old movement must reach its end before the new one starts from there.
        StopState();
        state.Args = args;
        SetCurrentState(state);
    }

    internal void SetCurrentState(QvRenderBlockState state)
    {
        if (_currentState == state) return;
        StopState();
        _currentState = state;
        state.Enter();
    }

    /// <summary>Ends the present movement as if its time were over.</summary>
    internal void StopState()
    {
        QvRenderBlockState? ended = _currentState;
        DropState();
        ended?.Exit();
    }

    /// <summary>Forgets the present movement and leaves the block as it is.</summary>
    internal void DropState()
    {
        _currentState = null;
        _idleTime = 0;
    }

    /// <summary>Keeps the block from stirring in the middle of what it is about to play.</summary>
    internal void ResetIdleUpdateTime()
    {
        if (_currentState == null || _currentState == States.Idle) StopState();
    }

    internal void SetPossibleSwapStateOff()
    {
        if (_currentState == States.PossibleSwap) SetCurrentState(States.Idle);
    }

    /// <summary>Whether it stands in the cell of the rules' block and looks like it.</summary>
    internal bool Shows(QV3MBlock ruled)
    {
        BlockLook truth = BlockLook.Of(ruled);
        if (Coord != ruled.GetCoord() || IsVisible != truth.IsDrawn) return false;
        return !IsVisible || (Look.IsDrawnLike(truth) && IsInItsCell);
    }
}
