using System.Numerics;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>Shows the last ten seconds, at the edges and, where no clock does, in figures.</summary>
public sealed class UILimitCounter : Component
{
    [Bind] private ClipPlayer _animator;
    [Bind] private Text _txtSeconds;

    // It covers the whole height, and its figures stand clear of everything in every mode, so the usual layout moves nothing.
    [Bind] private Vector2 _generalPos = Vector2.Zero;
    [Bind] private Vector2 _guildwarPos = Vector2.Zero;

    private int _shownSeconds;

    /// <summary>Shows a moment of the countdown, from 0 at its first second to 1.</summary>
    public void Play(float normalized)
    {
        var state = _animator.Current ?? _animator.Play();
        if (state is null) return;
        state.Time = Math.Clamp(normalized, 0, 1) * state.Length;
        _animator.Sample();
    }

    public void MoveTo(GameMode mode) => Transform.AnchoredPosition = UILimitView.StandsLower(mode) ? _guildwarPos : _generalPos;

    /// <summary>Asked in every frame, and written once a second.</summary>
    /// <param name="seconds">0 where a clock is to be seen.</param>
    public void ShowSeconds(int seconds)
    {
        if (_shownSeconds == seconds) return;
        _shownSeconds = seconds;
        _txtSeconds.Value = seconds > 0 ? $"{seconds}" : "";
    }
}
