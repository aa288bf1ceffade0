using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Toasts;

/// <summary>The box of a short message, as high as its text, which stays until it is read. The same message again does not begin anew.</summary>
public sealed class ToastSystemMessage : Component
{
    private const float Frame = 58;

    [Bind] private Transform _rtRoot;
    [Bind] private CanvasGroup _groupRoot;
    [Bind] private Text _txtMessage;

    private string? _message;
    private Sequence? _sequence;

    public void Show(string message, float stayTime, float fadeInTime, float fadeOutTime)
    {
        GameObject.SetActive(true);
        if (message == _message) return;
        _message = message;
        _txtMessage.Value = message;
        _rtRoot.Height = _txtMessage.PreferredHeight + Frame;
        _sequence?.Kill();
        _groupRoot.Alpha = 0;
        _sequence = new Sequence();
        _sequence.Append(_groupRoot.FadeTo(1, fadeInTime)).AppendInterval(LocalText.SecondsToRead(message, stayTime)).Append(_groupRoot.FadeTo(0, fadeOutTime));
        _sequence.SetRealTime().OnComplete(() => GameObject.SetActive(false));
    }

    protected override void OnHidden()
    {
        _sequence?.Kill();
        (_sequence, _message) = (null, null);
    }
}
