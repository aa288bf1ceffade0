using QvCore.Puzzle.Common;
using QvEngine;

namespace Game.Board.Events;

/// <summary>
/// One event of the rules that waits to be shown. Records are pooled, so one still holds the values of its last use until it is set.
/// </summary>
internal abstract class QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType processorType)
{
    private float _age;

    public QvPuzzleRenderProcessorType ProcessorType => processorType;

    public float DelayTime { get; private set; }

    public bool IsOverDelayTime => DelayTime <= _age;

    public void StartWaiting(float delayTime) => (DelayTime, _age) = (delayTime, 0);

    public void UpdateTime() => _age += Time.Delta;
}
