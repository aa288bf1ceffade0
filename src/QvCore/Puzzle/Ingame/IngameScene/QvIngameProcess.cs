using QvCore.Puzzle.Ingame.IngameProcessor;

namespace QvCore.Puzzle.Ingame.IngameScene;

/// <summary>
/// Decides which phase runs. One runs at a time; those asked for meanwhile wait in line, and waiting work ends the player's input.
/// </summary>
internal sealed class QvIngameProcess
{
    private readonly QvPuzzleProcessor[] _processors = new QvPuzzleProcessor[(int)QvPuzzleProcessorType.MaxCount];
    private readonly Queue<(QvPuzzleProcessorType Type, QvPuzzleProcessorArgs? Args)> _queue = new();

    public QvIngameProcess(QvPuzzleProcessorParts parts)
    {
        for (var type = QvPuzzleProcessorType.StartTurn; type < QvPuzzleProcessorType.MaxCount; type++)
        {
            _processors[(int)type] = QvPuzzleProcessorFactory.CreateProcessor(type, parts)!;
        }
    }

    public QvPuzzleProcessor? CurrentProcessor { get; private set; }

    public QvPuzzleProcessorInputIdle InputIdleProcessor => (QvPuzzleProcessorInputIdle)_processors[(int)QvPuzzleProcessorType.InputIdle];

    /// <summary>Set while the driver waits between two phases. Whoever asks for a phase meanwhile has gone on in its place.</summary>
    public bool IsHeld { get; set; }

    public bool IsIdle => CurrentProcessor == null && _queue.Count == 0;

    /// <summary>Whether nobody but the player has something to do.</summary>
    public bool IsInputPhase => CurrentProcessor == InputIdleProcessor && !CurrentProcessor.IsEndProcess && _queue.Count == 0;

    public QvPuzzleProcessorType[] GetProcessorQueueTypes() => _queue.Count == 0 ? [] : [.. _queue.Select(phase => phase.Type)];

    /// <summary>Starts the phase inside this call when nothing runs; otherwise it waits for its turn.</summary>
    public void AddProcess(QvPuzzleProcessorType type) => AddProcess(type, null);

    public void AddProcess(QvPuzzleProcessorArgs args) => AddProcess(args.Type, args);

    private void AddProcess(QvPuzzleProcessorType type, QvPuzzleProcessorArgs? args)
    {
        IsHeld = false;
        if (CurrentProcessor == null) SetCurrentProcess(type, args);
        else _queue.Enqueue((type, args));
    }

    private void SetCurrentProcess(QvPuzzleProcessorType type, QvPuzzleProcessorArgs? args)
    {
        CurrentProcessor = _processors[(int)type];
        CurrentProcessor.Enter(args);
    }

    /// <summary>A new frame: one step of the running phase, or the change to the next one.</summary>
    public void Update()
    {
        CurrentProcessor?.PassFrame();
        TryStep();
    }

    /// <summary>Takes another step in the same frame. Only the player is never hurried.</summary>
    public bool TryRunOn() => !IsInputPhase && TryStep();

    private bool TryStep()
    {
        if (CurrentProcessor == null) return false;
        bool isInputPreempted = CurrentProcessor == InputIdleProcessor && _queue.Count > 0;
        if (!CurrentProcessor.IsEndProcess && !isInputPreempted) return CurrentProcessor.TryProcess();

        ClearCurrentProcessor();
        if (_queue.TryDequeue(out var next)) SetCurrentProcess(next.Type, next.Args);
        return true;
    }

    /// <summary>Leaves the running phase, which announces its end as usual. The waiting phases stay.</summary>
    public void ClearCurrentProcessor()
    {
        QvPuzzleProcessor? ended = CurrentProcessor;
        CurrentProcessor = null;
        ended?.Exit();
    }

    public void ClearProcessQueue() => _queue.Clear();
}
