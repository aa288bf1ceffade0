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

    public void Show()
    {
        SetCover(_usual, true);
        _canvasGroup.GameObject.SetActive(true);
        _canvasGroup.FadeTo(1, FadeTime).SetRealTime();
    }

    /// <summary>A black cover without the sign.</summary>
    public void ShowImmediately()
    {
        SetCover(new Color(0, 0, 0), false);
        _canvasGroup.GameObject.SetActive(true);
        _canvasGroup.FadeTo(1, 0);
        _canvasGroup.Alpha = 1;
    }

    public void Hide()
    {
        if (_canvasGroup.GameObject.ActiveSelf) _canvasGroup.FadeTo(0, FadeTime).SetRealTime().OnComplete(HideAtOnce);
    }

    public void HideAtOnce()
    {
        _canvasGroup.Alpha = 0;
        _canvasGroup.GameObject.SetActive(false);
    }

    protected override void OnCreated() => _usual = _imgBg.Color;

    private void SetCover(Color color, bool hasSign)
    {
        _imgBg.Color = color;
        _sequence.SetActive(hasSign);
    }
}
