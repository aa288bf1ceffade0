using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>What the clips of a board's template can call by name: for particles that start on a frame, and for code that waits for one.</summary>
public sealed class QvPuzzleAnimationEvent : Component
{
    [Bind] private Particles[]? _particleSystemList;

    private Action? _fnEndAnimEvent;
    private Action? _fnMiddleEndAnimEvent;

    protected override void OnDestroyed() => SetEventHandler(null, null);

    public void SetEventHandler(Action? fnEndAnimEvent, Action? fnMiddleEndAnimEvent)
    {
        _fnEndAnimEvent = fnEndAnimEvent;
        _fnMiddleEndAnimEvent = fnMiddleEndAnimEvent;
    }

    public void OnEndAnimationEvent() => _fnEndAnimEvent?.Invoke();

    public void OnMiddleEndAnimationEvent() => _fnMiddleEndAnimEvent?.Invoke();

    public void OnPlayParticle()
    {
        foreach (var particles in _particleSystemList ?? [])
            if (particles != null) particles.Play();
    }
}
