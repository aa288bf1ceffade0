using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>A bubble in which somebody speaks, letter by letter.</summary>
public sealed class UISpeech : Component
{
    [Bind] private Text _txtSpeechScript;
    [Bind] private float _speechDuration = 2;

    private Tween? _tween;

    /// <summary>Nobody is speaking, so the next line may come.</summary>
    public bool CanPlaying => _tween is not { IsAlive: true };

    /// <summary>Who still speaks is not interrupted.</summary>
    public void SetPlaySpeech(string speech)
    {
        if (!GameObject.ActiveInHierarchy || !CanPlaying) return;
        _txtSpeechScript.Value = speech;
        _tween = _txtSpeechScript.TypeOn(_speechDuration);
    }

    /// <summary>Shows the whole line at once.</summary>
    public void SkipSpeech()
    {
        _tween?.Kill(true);
        _tween = null;
    }

    protected override void OnHidden() => SkipSpeech();
}
