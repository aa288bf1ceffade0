namespace Game.Battle.Flow;

/// <summary>Runs steps one after another.</summary>
public sealed class SequencialProcessor
{
    private readonly Queue<SequenceProcess> _processes = new();
    private SequenceProcess? _curProcess;

    /// <summary>Whether a step has begun and is not over.</summary>
    public bool IsRunning => _curProcess is not null;

    public void AddProcess(SequenceProcess process) => _processes.Enqueue(process);

    /// <summary>Once in a frame. The next step begins in the frame after the end of the last.</summary>
    public void OnUpdate(float dt)
    {
        if (!_processes.TryPeek(out var process)) return;
        if (_curProcess is null) (_curProcess = process).Init();
        if (!process.Ended)
        {
            process.OnUpdate(dt);
            return;
        }

        _processes.Dequeue();
        _curProcess = null;
        process.End();
    }
}
