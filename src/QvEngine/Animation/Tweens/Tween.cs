using QvEngine.Routines;
using QvValues;

namespace QvEngine.Animation.Tweens;

/// <summary>
/// A change that takes time. It runs from the moment it is made, in game time, and ends by itself, also when its target is destroyed.
/// Routines and tasks can wait for it; whatever ends it, they go on. Where two change the same value, the newer one has it. The settings may
/// follow the call: <c>image.FadeTo(0, 0.2f).SetDelay(1)</c>.
/// </summary>
public abstract partial class Tween : Wait
{
    private Func<float, float> _ease = QvEngine.Ease.OutQuad;
    private Action? _started;
    private Action? _updated;
    private Action? _completed;
    private Action? _killed;
    private bool _isStarted;
    private bool _isReal;

    private protected Tween(object? target, float seconds)
    {
        Length = MathF.Max(0, seconds);
        if (target is not null) SetTarget(target);
        TweenRunner.Add(this);
    }

    /// <summary>What it changes: a component, a transform, or what <see cref="SetTarget"/> names.</summary>
    public object? Target { get; private set; }

    /// <summary>Seconds, without the delay.</summary>
    public float Length { get; private protected set; }

    public float Delay { get; private set; }

    /// <summary>Seconds since it was made or began anew, with the delay.</summary>
    public float Elapsed { get; private set; }

    /// <summary>Speed, beside that of the game.</summary>
    public float TimeScale { get; set; } = 1;

    public bool IsPaused { get; private set; }

    /// <summary>It came to its end.</summary>
    public bool IsComplete { get; private set; }

    /// <summary>Not killed, and not complete unless it is to be kept.</summary>
    public bool IsAlive { get; private set; } = true;

    internal GameObject? Owner { get; private set; }

    internal bool IsKept { get; private set; }

    /// <summary>Whether it waits for its next frame.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Belongs to a sequence, which moves it.</summary>
    internal bool IsPart { get; private set; }

    internal float Total => Delay + Length;

    /// <summary>How the change begins and ends: a function of <see cref="QvEngine.Ease"/>, or any from 0..1 to 0..1.</summary>
    public Tween SetEase(Func<float, float> ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>The same as a drawn curve from time 0 to 1.</summary>
    public Tween SetEase(Curve curve) => SetEase(curve.Evaluate);

    public Tween SetDelay(float seconds)
    {
        Delay = seconds;
        return this;
    }

    /// <summary>Lets it run whatever the speed of the game is.</summary>
    public Tween SetRealTime()
    {
        _isReal = true;
        return this;
    }

    /// <summary>It can be played again after its end, until it is killed.</summary>
    public Tween Keep()
    {
        IsKept = true;
        return this;
    }

    /// <summary>Ends it together with others of the same target, and with the object that it belongs to.</summary>
    public Tween SetTarget(object target)
    {
        Target = target;
        Owner = target switch
        {
            GameObject whole => whole,
            Component component => component.GameObject,
            Transform transform => transform.GameObject,
            _ => null,
        };
        return this;
    }

    /// <summary>Called after the delay, before the first change.</summary>
    public Tween OnStart(Action action)
    {
        _started += action;
        return this;
    }

    /// <summary>Called after every change.</summary>
    public Tween OnUpdate(Action action)
    {
        _updated += action;
        return this;
    }

    /// <summary>Called when it comes to its end, not when it is killed before.</summary>
    public Tween OnComplete(Action action)
    {
        _completed += action;
        return this;
    }

    /// <summary>Called when it is over for good, after its end too.</summary>
    public Tween OnKill(Action action)
    {
        _killed += action;
        return this;
    }

    internal override bool IsOver() => IsComplete || !IsAlive;

    /// <summary>Remembers where the change begins.</summary>
    private protected abstract void TakeStart();

    /// <summary>Shows the state at a part of the way, 0..1. Easings may go beyond.</summary>
    private protected abstract void Show(float way);

    /// <summary>What is left to do when it ends, also on the way.</summary>
    private protected virtual void OnOver() { }

    /// <summary>Goes back to where it began, without a report.</summary>
    private protected virtual void ShowStart() => Show(_ease(0));
}
