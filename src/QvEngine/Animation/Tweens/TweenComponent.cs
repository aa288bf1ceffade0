using QvEngine.Layouts;
using QvValues;

namespace QvEngine.Animation.Tweens;

/// <summary>A movement that is written down in a layout: from a start to an end, each time its object is shown or when code asks for it.</summary>
public abstract class TweenComponent : Component
{
    private float _time;
    private int _direction = 1;

    /// <summary>It came to its end, or on the way back to its beginning.</summary>
    public event Action? Finished;

    /// <summary>Seconds before it begins.</summary>
    public float Delay { get; set; }

    /// <summary>Seconds from start to end.</summary>
    public float Duration { get; set; } = 0.3f;

    /// <summary>The way from 0 to 1. Without one the pace is even, but what goes to and fro turns softly.</summary>
    public Curve? Curve { get; set; }

    public TweenLoop Loop { get; set; }

    /// <summary>Whether it starts by itself when its object is shown.</summary>
    public bool PlaysOnShow { get; set; } = true;

    public bool IsPlaying { get; private set; }

    /// <summary>How much of the time between start and end has passed, 0..1.</summary>
    [NotInLayout]
    public float Progress
    {
        get => Duration <= 0 ? _time < Delay ? 0 : 1 : Math.Clamp((_time - Delay) / Duration, 0, 1);
        set
        {
            _time = Delay + (value * Duration);
            Show();
        }
    }

    /// <summary>Goes on towards the end, from where it is.</summary>
    public void PlayForward() => (_direction, IsPlaying) = (1, true);

    /// <summary>Jumps to the beginning, with the delay still to come. One that plays goes on from there.</summary>
    public void ResetToBeginning()
    {
        _time = 0;
        Show();
    }

    public void Stop() => IsPlaying = false;

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        if (!PlaysOnShow) return;
        ResetToBeginning();
        PlayForward();
    }

    internal override void Animate()
    {
        if (!IsPlaying) return;
        float end = Delay + Duration;
        _time += Time.Delta * _direction;
        if (_direction > 0 && _time >= end - Time.Tolerance) Arrive(end);
        else if (_direction < 0 && _time <= Delay + Time.Tolerance) Arrive(Delay);
        Show();
    }

    /// <summary>Shows the state at a part of the way. Curves may go beyond 0 and 1.</summary>
    private protected abstract void Apply(float way);

    private void Show() => Apply(Curve is { } curve ? curve.Evaluate(Progress) : Loop == TweenLoop.PingPong ? Ease.InOutSine(Progress) : Progress);

    private void Arrive(float end)
    {
        float over = MathF.Abs(_time - end);
        switch (Loop)
        {
            case TweenLoop.Repeat:
                _time = _direction > 0 ? Delay + over : Delay + Duration - over;
                break;
            case TweenLoop.PingPong:
                _time = end - (over * _direction);
                _direction = -_direction;
                break;
            default:
                _time = end;
                IsPlaying = false;
                Show();
                Finished?.Invoke();
                break;
        }
    }
}
