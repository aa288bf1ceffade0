using QvEngine;

namespace Game.Shell.Notices;

/// <summary>Tells the player when the server closes, and leads back to the title then.</summary>
public sealed partial class MaintenanceManager : Component
{
    public void InitView(IScene scene) { }

    public void OnSceneChange(IScene scene, SceneId sceneId) { }
}
