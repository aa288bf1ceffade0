using Game.Board.Blocks;
using Game.Board.Events;
using Game.Board.Processors;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.RenderProcess;
using QvEngine;

namespace Game.Board;

/// <summary>
/// Shows what the rules report. Almost every report becomes an event that waits for its delay, and as long as one waits, plays or keeps
/// a block moving, the rules stand still. That paces the game to the screen.
/// </summary>
public sealed partial class QvClientRenderProcess : QvRenderProcess
{
    private const float NormalBlockDestroySwapDelay = 0.45f;

    /// <summary>Nothing on a board waits or moves this long without a new event. Whatever does, hangs.</summary>
    private const float StuckAfterSeconds = 15;

    private BoardServices _services = null!;
    private QvPuzzleRenderManager _renderManager = null!;
    private bool _isDirecting;
    private bool _isIgnoring;
    private bool _isSkipping;

    /// <summary>Not while it ignores everything: moves that are only repeated go step by step, as at the server, and each message comes in its own step.</summary>
    public override bool RunsPhasesOn => !_isIgnoring;

    /// <summary>Whether a move is shown to a player who hesitates.</summary>
    public bool ShowsHints { get; set; } = true;

    public QvRenderBlockManager RenderBlockManager => _services.Blocks;

    private QV3MBoard Board => _services.Board;

    internal void Initialize(BoardServices services)
    {
        _services = services;
        _renderManager = new QvPuzzleRenderManager(services);
    }

    public override bool IsBlockDirecting() => _isDirecting;

    public override float GetDelayProcessUpdateTime() => Time.Delta;

    public override float GetNormalBlockDestroySwapDelay() => NormalBlockDestroySwapDelay;

    /// <summary>The longest delay among the events that wait.</summary>
    public float GetBestRenderDirectingTime() => _renderManager.GetBestRenderDirectingTime();

    public override void SetIgnoreRenderDirect(bool setIgnore) => _isIgnoring = setIgnore;

    /// <summary>While on, no event at all is queued. <see cref="ResetInfo"/> switches it off.</summary>
    public void SetFinishTimeSkipMode(bool isOn) => _isSkipping = isOn;

    public override void Update()
    {
        _renderManager.Update();
        UpdateBlockDirectFlag();
        UpdateSwampNeighborInfo();
    }

    public override void ResetInfo()
    {
        _renderManager.Clear();
        _isDirecting = false;
        _isSkipping = false;
    }

    private void UpdateBlockDirectFlag()
    {
        if (!_isDirecting) return;
        if (_renderManager.IsBlockDirecting || RenderBlockManager.IsAnyDirecting())
        {
            if (_renderManager.QuietTime < StuckAfterSeconds) return;

            Log.Error($"The board has shown nothing new for {StuckAfterSeconds} s. Its events are dropped, so that the turn goes on.");
            _renderManager.Clear();
            foreach (QvRenderBlock block in RenderBlockManager.All) block.StopState();
        }

        _isDirecting = false;
        if (!_isIgnoring) CatchUpWithRules();
    }

    /// <summary>A new event to fill in, or null while events are ignored or skipped.</summary>
    private TData? Queue<TData>(float delayTime = 0)
        where TData : QvPuzzleRenderProcessorData, new() => _isIgnoring ? null : QueueEvenIfIgnoring<TData>(delayTime);

    private TData? QueueEvenIfIgnoring<TData>(float delayTime = 0)
        where TData : QvPuzzleRenderProcessorData, new()
    {
        if (_isSkipping) return null;
        _isDirecting = true;
        return _renderManager.AddData<TData>(delayTime);
    }
}
