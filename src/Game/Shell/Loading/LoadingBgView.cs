using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Shell.Loading;

/// <summary>Everything that is seen on the way, as one picture that fades.</summary>
public sealed class LoadingBgView : Component
{
    [Bind] private CanvasGroup _canvasGroup;

    /// <summary>How long the fading takes.</summary>
    public float Duration { get; set; }

    public void Hide() => _canvasGroup.FadeTo(0, Duration).SetRealTime();

    public float GetTransitionDuration() => Duration;
}
