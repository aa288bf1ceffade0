using System.Numerics;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>Counts the last ten seconds aloud.</summary>
public sealed class UILimitCounter : Component
{
    [Bind] private ClipPlayer _animator;

    // A glow over the whole height stays where it is. A number would have to make room.
    [Bind] private Vector2 _generalPos = Vector2.Zero;
    [Bind] private Vector2 _guildwarPos = Vector2.Zero;

    /// <summary>Shows a moment of the countdown, from 0 at its first second to 1.</summary>
    public void Play(float normalized)
    {
        var state = _animator.Current ?? _animator.Play();
        if (state is null) return;
        state.Time = Math.Clamp(normalized, 0, 1) * state.Length;
        _animator.Sample();
    }

    public void MoveTo(GameMode mode) => Transform.AnchoredPosition = UILimitView.StandsLower(mode) ? _guildwarPos : _generalPos;
}
