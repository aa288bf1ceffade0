using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Toasts;

/// <summary>The layer of the short messages.</summary>
public sealed class ToastView : Component
{
    [Bind] private ToastSystemMessage _systemMsg;

    public bool IsHide => !_systemMsg.GameObject.ActiveSelf;

    public void ShowSystemMsg(string message, float stayTime, float fadeInTime, float fadeOutTime) =>
        _systemMsg.Show(message, stayTime, fadeInTime, fadeOutTime);
}
