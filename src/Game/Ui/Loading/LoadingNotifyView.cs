using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Ui.Loading;

/// <summary>The sign that the game waits for the server.</summary>
public sealed class LoadingNotifyView : Component
{
    private const float FadeTime = 0.07f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Image _imgBg;
    [Bind] private GameObject _sequence;

    private Color _usual;
    private Tween? _fade;

    public void Show()
    {
        SetCover(_usual, true);
        _canvasGroup.GameObject.SetActive(true);
        Fade(1);
    }

    /// <summary>A black cover without the sign.</summary>
    public void ShowImmediately()
    {
        SetCover(new Color(0, 0, 0), false);
        _canvasGroup.GameObject.SetActive(true);
        _fade?.Kill();
        _canvasGroup.Alpha = 1;
    }

    public void Hide()
    {
        if (_canvasGroup.GameObject.ActiveSelf) Fade(0).OnComplete(HideAtOnce);
    }

    public void HideAtOnce()
    {
        _fade?.Kill();
        _canvasGroup.Alpha = 0;
        _canvasGroup.GameObject.SetActive(false);
    }

    protected override void OnCreated() => _usual = _imgBg.Color;

    /// <summary>One that still hides the sign of before would take the new one along at its end.</summary>
    private Tween Fade(float alpha)
    {
        _fade?.Kill();
        return _fade = _canvasGroup.FadeTo(alpha, FadeTime).SetRealTime();
    }

    private void SetCover(Color color, bool hasSign)
    {
        _imgBg.Color = color;
        _sequence.SetActive(hasSign);
    }
}
