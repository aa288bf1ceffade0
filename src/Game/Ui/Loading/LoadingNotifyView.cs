using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Loading;

/// <summary>The sign that the game waits for the server.</summary>
public sealed class LoadingNotifyView : Component
{
    private const float FadeTime = 0.07f;

    [Bind] private CanvasGroup _canvasGroup;

    public void Show()
    {
        _canvasGroup.GameObject.SetActive(true);
        _canvasGroup.FadeTo(1, FadeTime).SetRealTime();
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
}
