using QvCore.Puzzle.Common;

namespace Game.Board.Processors;

/// <summary>Idle records or processors by kind. The one that came back last goes out first: its lists have grown already.</summary>
internal sealed class QvPuzzleRenderProcessorCache<T>
{
    private readonly Dictionary<QvPuzzleRenderProcessorType, Stack<T>> _idle = [];
    private readonly Func<QvPuzzleRenderProcessorType, T> _create;

    public QvPuzzleRenderProcessorCache(Func<QvPuzzleRenderProcessorType, T> create)
    {
        _create = create;
        foreach (QvPuzzleRenderProcessorType kind in QvPuzzleRenderFactory.Kinds)
        {
            _idle[kind] = new Stack<T>();
            for (int i = QvPuzzleRenderFactory.CountMadeAhead(kind); i > 0; i--) Return(kind, create(kind));
        }
    }

    public T Take(QvPuzzleRenderProcessorType kind) => _idle[kind].TryPop(out T? item) ? item : _create(kind);

    public void Return(QvPuzzleRenderProcessorType kind, T item) => _idle[kind].Push(item);
}
