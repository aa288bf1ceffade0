using Game.Board.Events;

namespace Game.Board.Processors;

/// <summary>A processor that knows the class of its record.</summary>
internal abstract class ProcessorOf<TData> : QvPuzzleRenderProcessor
    where TData : QvPuzzleRenderProcessorData
{
    protected TData Data => (TData)ProcessorData!;
}
