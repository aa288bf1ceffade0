using Game.Shell;
using QvEngine;

namespace Game.Ui.Loading;

/// <summary>Keeps the player's taps away while the server is asked, and shows a sign when that takes long.</summary>
public sealed partial class LoadingNotifyManager : Component
{
    public void OnInitialize(IScene scene) { }

    public void OnSceneChange(IScene scene) { }

    public void Show(float waitTime) { }

    public void Hide() { }
}
