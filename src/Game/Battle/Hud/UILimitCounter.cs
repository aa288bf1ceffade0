using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Counts the last ten seconds aloud.</summary>
public sealed class UILimitCounter : Component
{
    [Bind] private ClipPlayer _animator;

    /// <summary>Shows a moment of the countdown, from 0 at its first second to 1.</summary>
    public void Play(float normalized)
    {
        var state = _animator.Current ?? _animator.Play();
        if (state is null) return;
        state.Time = Math.Clamp(normalized, 0, 1) * state.Length;
        _animator.Sample();
    }
}
