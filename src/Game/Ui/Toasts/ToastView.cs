using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Toasts;

/// <summary>The layer of the short messages.</summary>
public sealed class ToastView : Component
{
    private const float AboveWindows = 470;

    [Bind] private ToastSystemMessage _systemMsg;

    private float _usualPlace;

    public bool IsHide => !_systemMsg.GameObject.ActiveSelf;

    public void ShowSystemMsg(string message, float stayTime, float fadeInTime, float fadeOutTime, bool isAboveWindow)
    {
        _systemMsg.Transform.AnchoredPosition = _systemMsg.Transform.AnchoredPosition with { Y = isAboveWindow ? AboveWindows : _usualPlace };
        _systemMsg.Show(message, stayTime, fadeInTime, fadeOutTime);
    }

    protected override void OnCreated() => _usualPlace = _systemMsg.Transform.AnchoredPosition.Y;
}
