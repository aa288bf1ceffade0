using System.Numerics;
using QvValues;

namespace QvEngine.Animation.Tweens;

/// <summary>Changes one value of an object.</summary>
public sealed class ValueTween<T> : Tween where T : struct
{
    private readonly object _subject;
    private readonly Func<object, T> _read;
    private readonly Action<object, T> _write;
    private readonly Func<T, T, float, T> _mix;
    private readonly TweenValue _value;
    private readonly T _to;
    private T _from;
    private bool _hasFrom;

    internal ValueTween(object subject, TweenValue value, Func<object, T> read, Action<object, T> write, Func<T, T, float, T> mix, T to, float seconds)
        : base(subject, seconds)
    {
        (_subject, _value, _read, _write, _mix, _to) = (subject, value, read, write, mix, to);
        if (value != TweenValue.None) Claim(Owner!, value);
    }

    /// <summary>Puts the target at another beginning now, also when a delay follows.</summary>
    public ValueTween<T> From(T value)
    {
        (_from, _hasFrom) = (value, true);
        TakeValue();
        _write(_subject, value);
        return this;
    }

    private protected override void TakeStart()
    {
        if (!_hasFrom) _from = _read(_subject);
    }

    private protected override void Show(float way)
    {
        if (Lost != TweenValue.None && Lost == _value) return;
        var value = _mix(_from, _to, way);
        _write(_subject, Lost == TweenValue.None ? value : Keep(_read(_subject), value));
    }

    private protected override void OnOver()
    {
        // What only sways round its place must not stay off it.
        if (_value is TweenValue.Shift or TweenValue.Swell && Lost == TweenValue.None) _write(_subject, default);
    }

    /// <summary>Leaves alone what a newer tween has of a place or a colour.</summary>
    private T Keep(T now, T value) => (now, value) switch
    {
        (Vector2 at, Vector2 to) => (T)(object)new Vector2(Lost.HasFlag(TweenValue.X) ? at.X : to.X, Lost.HasFlag(TweenValue.Y) ? at.Y : to.Y),
        (Color was, Color wanted) => (T)(object)(Lost.HasFlag(TweenValue.Opacity) ? wanted.WithAlpha(was.A) : was.WithAlpha(wanted.A)),
        _ => value,
    };
}
