using Game.Services.Sounds;
using Game.Ui.Toasts;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Shell.Notices;

/// <summary>Bands over a scene for what all players hear: that the server closes, and that there is new data.</summary>
public sealed class MaintenanceView : Component
{
    private const float FadeInTime = 0.2f, StayTime = 2.5f, FadeOutTime = 0.3f;

    [Bind] private ToastSystemMessage _systemMsg;
    [Bind] private ToastSystemMessage _gameDataModifyMsg;

    public bool IsHide => !_systemMsg.GameObject.ActiveSelf;

    public void ShowSystemMsg(string message) => Show(_systemMsg, message);

    public void ShowGameDataModifyMsg(string message) => Show(_gameDataModifyMsg, message);

    private static void Show(ToastSystemMessage band, string message)
    {
        SoundManager.PlayUISound(SoundManager.Efx.Alert);
        band.Show(message, StayTime, FadeInTime, FadeOutTime);
    }
}
