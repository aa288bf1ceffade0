namespace QvEngine.Widgets;

/// <summary>
/// The lengths of a list's lines and where each begins. A line that was never shown counts with the usual length. Looking up and changing
/// take no longer for ten thousand lines than for ten, give or take a few steps.
/// </summary>
internal sealed class ListLines
{
    private float[] _lengths = [];

    // Sums of differences from the usual length, each over as many lines as the lowest set bit of its number (a Fenwick tree).
    private float[] _sums = [];
    private bool _isEven = true;
    private float _usual;

    public int Count { get; private set; }

    /// <summary>What a line counts that was never shown.</summary>
    public float Usual => _usual;

    public float Total => Start(Count);

    /// <summary>Begins anew with lines of one length.</summary>
    public void Reset(int count, float usual)
    {
        (Count, _usual, _isEven) = (count, usual, true);
    }

    /// <summary>Changes the number of lines; those that stay keep their lengths.</summary>
    public void Resize(int count)
    {
        int old = Count;
        Count = count;
        if (_isEven) return;
        var lengths = _lengths;
        Spread();
        for (int i = 0; i < Math.Min(old, count); i++) this[i] = lengths[i];
    }

    /// <summary>The length of a line, with the room before the next one.</summary>
    public float this[int line]
    {
        get => _isEven ? _usual : _lengths[line];
        set
        {
            float change = value - this[line];
            if (MathF.Abs(change) < 0.01f) return;
            if (_isEven) Spread();
            _lengths[line] = value;
            for (int i = line + 1; i <= Count; i += i & -i) _sums[i] += change;
        }
    }

    /// <summary>Where a line begins.</summary>
    public float Start(int line)
    {
        float start = line * _usual;
        if (_isEven) return start;
        for (int i = line; i > 0; i -= i & -i) start += _sums[i];
        return start;
    }

    /// <summary>The line at this distance from the beginning.</summary>
    public int At(float distance)
    {
        if (Count == 0 || distance <= 0) return 0;
        if (_isEven) return Math.Min(Count - 1, (int)(distance / Math.Max(_usual, 1)));
        int line = 0;
        for (int step = (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)Count); step > 0; step >>= 1)
        {
            if (line + step > Count) continue;
            float length = (step * _usual) + _sums[line + step];
            if (length > distance) continue;
            line += step;
            distance -= length;
        }

        return Math.Min(Count - 1, line);
    }

    private void Spread()
    {
        _isEven = false;
        _lengths = new float[Count];
        _sums = new float[Count + 1];
        Array.Fill(_lengths, _usual);
    }
}
