using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using QvEngine;

namespace Game.Ui.Toasts;

/// <summary>Short messages that need no tap. One is seen at a time; a new one takes its place.</summary>
public sealed class ToastManager : Component
{
    private ToastView? _view;

    public bool IsHide => _view == null || _view.IsHide;

    public void OnInitialize(IScene scene) => OnSceneChange(scene);

    public void OnSceneChange(IScene scene)
    {
        _view = scene.GetToastView();
        if (_view != null) _view.GameObject.SetActive(true);
    }

    /// <param name="isAboveWindow">For a window in whose rows the player goes on tapping: none of them is covered.</param>
    public void ShowSystemMsg(string message, float stayTime = 1.5f, float fadeInTime = 0.2f, float fadeOutTime = 0.3f, bool isAboveWindow = false)
    {
        if (_view != null) _view.ShowSystemMsg(message, stayTime, fadeInTime, fadeOutTime, isAboveWindow);
    }

    public void ShowSystemMsgStringId(string stringId, float stayTime = 1.5f, float fadeInTime = 0.2f, float fadeOutTime = 0.3f) =>
        ShowSystemMsg(LocalText.GetString(stringId), stayTime, fadeInTime, fadeOutTime);

    /// <summary>Says that there is too little of a currency, unless the bag holds more of it: then that has to be used first.</summary>
    public void ShowLack(int currencyId, string stringId = "Sys_Msg_Require_Currency") =>
        ShowSystemMsgStringId(ApDataManager.GetRefills(currencyId).Count > 0 ? "Sys_Msg_Use_Bag_First" : stringId);

    /// <summary>The town's word for what it shows but has not built yet.</summary>
    public void ShowOpensSoon() => ShowSystemMsgStringId("Lobby_Opens_Soon");

    /// <summary>For texts that may be there before the tables.</summary>
    public void ShowSystemMsgGetSystemStringId(string stringId, float stayTime = 1.5f, float fadeInTime = 0.2f, float fadeOutTime = 0.3f) =>
        ShowSystemMsg(LocalText.GetAnyString(stringId), stayTime, fadeInTime, fadeOutTime);
}
