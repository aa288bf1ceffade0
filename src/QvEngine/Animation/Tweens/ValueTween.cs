namespace QvEngine.Animation.Tweens;

/// <summary>Changes one value of its target.</summary>
public sealed class ValueTween<T> : Tween where T : struct
{
    private readonly Func<object, T> _read;
    private readonly Action<object, T> _write;
    private readonly Func<T, T, float, T> _mix;
    private readonly T _to;
    private T _from;
    private bool _hasFrom;

    internal ValueTween(object target, Func<object, T> read, Action<object, T> write, Func<T, T, float, T> mix, T to, float seconds)
        : base(target, seconds) => (_read, _write, _mix, _to) = (read, write, mix, to);

    /// <summary>Puts the target at another beginning now, also when a delay follows.</summary>
    public ValueTween<T> From(T value)
    {
        (_from, _hasFrom) = (value, true);
        _write(Target!, value);
        return this;
    }

    private protected override void TakeStart()
    {
        if (!_hasFrom) _from = _read(Target!);
    }

    private protected override void Show(float way) => _write(Target!, _mix(_from, _to, way));
}
