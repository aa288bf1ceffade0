using Game.Shell;
using QvEngine;

namespace Game.Ui.Idle;

/// <summary>Saves power while nobody plays.</summary>
public sealed partial class EchoScreenManager : Component
{
    public void Initialize(GameView gameView) { }

    public void OnSceneChange(IScene scene) { }

    public void Clear() { }
}
