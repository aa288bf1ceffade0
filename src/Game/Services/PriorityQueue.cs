namespace Game.Services;

/// <summary>
/// Gives back first what its comparer puts first. What comes before the first look at the top is only noted down, and brought into order all at
/// once.
/// </summary>
/// <param name="capacity">For how many there is room at the start. The room doubles when it is used up.</param>
/// <param name="comparer">Says who comes before whom.</param>
public sealed class PriorityQueue<T>(int capacity, IComparer<T> comparer)
{
    private const int DefaultCapacity = 6;

    /// <summary>From <see cref="_isHeap"/> on nobody comes before their parent, who stands at half their place.</summary>
    private T?[] _heap = new T?[capacity < 1 ? DefaultCapacity : capacity];
    private bool _isHeap;

    public int Count { get; private set; }

    /// <summary>The first one, who stays. The usual value of the type when nobody is there.</summary>
    public T? Top
    {
        get
        {
            Heapify();
            return _heap[0];
        }
    }

    public void Push(T value)
    {
        if (Count == _heap.Length) Array.Resize(ref _heap, Count * 2);
        if (_isHeap) SiftUp(Count, value, 0);
        else _heap[Count] = value;
        Count++;
    }

    /// <summary>Takes the first one away, if there is one.</summary>
    public void Pop()
    {
        Heapify();
        if (Count == 0) return;
        var last = _heap[--Count];
        SiftUp(SiftDown(0), last, 0);
        _heap[Count] = default;
    }

    private void Heapify()
    {
        if (_isHeap) return;
        for (int i = (Count / 2) - 1; i >= 0; i--)
        {
            var value = _heap[i];
            SiftUp(SiftDown(i), value, i);
        }

        _isHeap = true;
    }

    /// <summary>Lets an empty place sink to the end, below the smaller child each time. Returns where it has come to.</summary>
    private int SiftDown(int index)
    {
        for (int child = (2 * index) + 1; child < Count; child = (2 * index) + 1)
        {
            if (child + 1 < Count && comparer.Compare(_heap[child + 1], _heap[child]) < 0) child++;
            _heap[index] = _heap[child];
            index = child;
        }

        return index;
    }

    /// <summary>Puts a value into an empty place, or further up, but not beyond the boundary.</summary>
    private void SiftUp(int index, T? value, int boundary)
    {
        while (index > boundary && (index - 1) / 2 is var parent && comparer.Compare(_heap[parent], value) > 0)
        {
            _heap[index] = _heap[parent];
            index = parent;
        }

        _heap[index] = value;
    }
}
