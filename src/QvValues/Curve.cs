namespace QvValues;

/// <summary>A smooth line through key points (cubic Hermite pieces). Before the first and after the last key it holds their values.</summary>
public sealed class Curve
{
    private readonly CurveKey[] _keys;

    public Curve(params CurveKey[] keys)
    {
        _keys = [.. keys];
        Array.Sort(_keys, static (a, b) => a.Time.CompareTo(b.Time));
    }

    public ReadOnlySpan<CurveKey> Keys => _keys;

    /// <summary>The time of the last key, 0 for a curve without keys.</summary>
    public float Length => _keys.Length == 0 ? 0 : _keys[^1].Time;

    /// <summary>From 0 to 1 in one second, at an even pace.</summary>
    public static Curve Linear() => new(new CurveKey(0, 0, 0, 1), new CurveKey(1, 1, 1, 0));

    public float Evaluate(float time)
    {
        if (_keys.Length == 0) return 0;
        if (time <= _keys[0].Time) return _keys[0].Value;
        for (int i = 1; i < _keys.Length; i++)
        {
            ref readonly var to = ref _keys[i];
            if (time >= to.Time) continue;
            ref readonly var from = ref _keys[i - 1];
            float span = to.Time - from.Time;
            float t = (time - from.Time) / span;
            float t2 = t * t;
            float t3 = t2 * t;
            return (((2 * t3) - (3 * t2) + 1) * from.Value) + ((t3 - (2 * t2) + t) * span * from.OutTangent)
                + (((-2 * t3) + (3 * t2)) * to.Value) + ((t3 - t2) * span * to.InTangent);
        }

        return _keys[^1].Value;
    }
}
