namespace QvEngine.Animation.Tweens;

/// <summary>
/// Who has a value that several tweens change: the one that began last. The others run on without it, so that whoever waits for one of
/// them, or for its end, is not forgotten.
/// </summary>
public abstract partial class Tween
{
    private static int _begun;

    private GameObject? _home;
    private TweenValue _value;
    private TweenValue _lost;
    private Tween? _nextAtHome;
    private Tween? _sequence;
    private int _beganAs;
    private bool _runs;

    /// <summary>What a newer one has taken.</summary>
    private protected TweenValue Lost => _lost;

    private int BeganAs => _sequence?.BeganAs ?? _beganAs;

    private protected void Claim(GameObject home, TweenValue value) => (_home, _value) = (home, value);

    /// <summary>Takes the value from all that run now and began before.</summary>
    private protected void TakeValue(int beganAs = int.MaxValue)
    {
        _lost = TweenValue.None;
        if (_value == 0) return;
        for (var other = _home!.Tweens; other is not null; other = other._nextAtHome)
        {
            if (ReferenceEquals(other, this)) continue;
            if (other.BeganAs <= beganAs) other._lost |= other._value & _value;
            else _lost |= other._value & _value;
        }
    }

    private void BeginRun()
    {
        if (_runs) return;
        _runs = true;
        _beganAs = ++_begun;
        if (_value == 0) return;
        TakeValue(BeganAs);
        (_nextAtHome, _home!.Tweens) = (_home.Tweens, this);
    }

    private void EndRun()
    {
        if (!_runs) return;
        _runs = false;
        if (_value == 0) return;
        if (ReferenceEquals(_home!.Tweens, this)) _home.Tweens = _nextAtHome;
        for (var other = _home.Tweens; other is not null; other = other._nextAtHome)
            if (ReferenceEquals(other._nextAtHome, this)) other._nextAtHome = _nextAtHome;
        _nextAtHome = null;
    }
}
