using Game.Board.Events;
using QvEngine;

namespace Game.Board.Processors;

/// <summary>
/// The events that wait for their time, and the processors that show the due ones. Any number play at once, and one that is not yet due
/// holds back none behind it. A processor that fails is logged and ended: the rules wait for this queue.
/// </summary>
internal sealed class QvPuzzleRenderManager
{
    private const int UsualCount = 128;

    private readonly QvPuzzleRenderProcessorCache<QvPuzzleRenderProcessorData> _idleData = new(QvPuzzleRenderFactory.CreateProcessorData);
    private readonly QvPuzzleRenderProcessorCache<QvPuzzleRenderProcessor> _idleProcessors;
    private readonly List<QvPuzzleRenderProcessorData> _pending = new(UsualCount);
    private readonly List<QvPuzzleRenderProcessor> _playing = new(UsualCount);

    public QvPuzzleRenderManager(BoardServices services) => _idleProcessors = new(kind =>
    {
        QvPuzzleRenderProcessor processor = QvPuzzleRenderFactory.CreateProcessor(kind);
        processor.Initialize(services);
        return processor;
    });

    public bool IsBlockDirecting => _pending.Count > 0 || _playing.Count > 0;

    /// <summary>Game seconds since an event last began.</summary>
    public float QuietTime { get; private set; }

    /// <summary>Queues a record and hands it out to be filled. It starts in the first update in which its delay has passed.</summary>
    public TData AddData<TData>(float delayTime)
        where TData : QvPuzzleRenderProcessorData, new()
    {
        if (!IsBlockDirecting) QuietTime = 0;
        var data = (TData)_idleData.Take(QvPuzzleRenderFactory.KindOf<TData>());
        data.StartWaiting(delayTime);
        _pending.Add(data);
        return data;
    }

    public float GetBestRenderDirectingTime()
    {
        float longest = 0;
        foreach (QvPuzzleRenderProcessorData data in _pending) longest = Math.Max(longest, data.DelayTime);
        return longest;
    }

    public void Update()
    {
        QuietTime += Time.Delta;
        UpdateDirectingProcessorList();
        UpdateCommandList();
    }

    /// <summary>Forgets all events. What they have started on the screen goes on.</summary>
    public void Clear()
    {
        foreach (QvPuzzleRenderProcessorData data in _pending) _idleData.Return(data.ProcessorType, data);
        foreach (QvPuzzleRenderProcessor processor in _playing) Retire(processor);
        _pending.Clear();
        _playing.Clear();
    }

    private void UpdateDirectingProcessorList()
    {
        int kept = 0;
        for (int i = 0; i < _playing.Count; i++)
        {
            QvPuzzleRenderProcessor processor = _playing[i];
            try
            {
                processor.Update();
            }
            catch (Exception failure)
            {
                GiveUp(processor, failure);
            }

            if (processor.IsEndDirect) Retire(processor);
            else _playing[kept++] = processor;
        }

        _playing.RemoveRange(kept, _playing.Count - kept);
    }

    // A processor may queue more events when it starts; they are reached in the same walk.
    private void UpdateCommandList()
    {
        for (int i = 0; i < _pending.Count; i++)
        {
            QvPuzzleRenderProcessorData data = _pending[i];
            data.UpdateTime();
            if (!data.IsOverDelayTime) continue;

            _pending.RemoveAt(i--);
            ProcessData(data);
        }
    }

    private void ProcessData(QvPuzzleRenderProcessorData data)
    {
        QuietTime = 0;
        QvPuzzleRenderProcessor processor = _idleProcessors.Take(data.ProcessorType);
        _playing.Add(processor);
        try
        {
            processor.StartDirect(data);
        }
        catch (Exception failure)
        {
            GiveUp(processor, failure);
        }
    }

    private static void GiveUp(QvPuzzleRenderProcessor processor, Exception failure)
    {
        Log.Error(processor.GetType().Name, failure);
        processor.SetEndDirectFlag();
    }

    private void Retire(QvPuzzleRenderProcessor processor)
    {
        QvPuzzleRenderProcessorData data = processor.ProcessorData!;
        processor.EndDirect();
        _idleData.Return(data.ProcessorType, data);
        _idleProcessors.Return(data.ProcessorType, processor);
    }
}
