namespace QvEngine.Animation.Tweens;

/// <summary>
/// Tweens and pauses one after another or side by side, which run and end as one. It belongs to the target of its first part.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<(float Start, Tween Tween)> _parts = [];
    private float _last;
    private float _at = -1;

    public Sequence()
        : base(null, 0) => SetEase(QvEngine.Ease.Linear);

    /// <summary>After all that is there.</summary>
    public Sequence Append(Tween part) => Insert(Length, part);

    /// <summary>Together with the part that was added last.</summary>
    public Sequence Join(Tween part) => Insert(_last, part);

    /// <summary>So many seconds after the beginning.</summary>
    public Sequence Insert(float at, Tween part)
    {
        part.JoinSequence(this);
        if (Target is null && part.Target is { } target) SetTarget(target);
        Put(at, part);
        Length = MathF.Max(Length, at + part.Total);
        return this;
    }

    public Sequence AppendInterval(float seconds)
    {
        Length += seconds;
        return this;
    }

    private protected override void TakeStart() { }

    private protected override void Show(float way)
    {
        float now = way * Length;
        if (now >= _at)
        {
            for (int i = 0; i < _parts.Count && _parts[i].Start <= now; i++)
            {
                var (start, tween) = _parts[i];
                if (!tween.IsComplete) tween.GoTo(now - start);
            }
        }
        else
        {
            for (int i = _parts.Count - 1; i >= 0; i--)
                if (_parts[i].Start <= _at) _parts[i].Tween.GoTo(now - _parts[i].Start);
        }

        _at = now;
    }

    private protected override void ShowStart()
    {
        for (int i = _parts.Count - 1; i >= 0; i--) _parts[i].Tween.GoTo(-1);
        _at = -1;
    }

    private protected override void OnOver()
    {
        foreach (var part in _parts) part.Tween.Kill();
    }

    private void Put(float at, Tween tween)
    {
        int index = _parts.Count;
        while (index > 0 && _parts[index - 1].Start > at) index--;
        _parts.Insert(index, (at, tween));
        _last = at;
    }
}
