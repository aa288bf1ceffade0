using Game.Shell;
using QvEngine;

namespace Game.Ui.Toasts;

/// <summary>Short messages that need no tap.</summary>
public sealed partial class ToastManager : Component
{
    public void OnInitialize(IScene scene) { }

    public void OnSceneChange(IScene scene) { }

    public void ShowSystemMsg(string message, float stayTime = 1.5f, float fadeInTime = 0.2f, float fadeOutTime = 0.3f) { }

    public void ShowSystemMsgStringId(string stringId, float stayTime = 1.5f, float fadeInTime = 0.2f, float fadeOutTime = 0.3f) { }
}
