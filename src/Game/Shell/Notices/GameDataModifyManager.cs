using QvEngine;

namespace Game.Shell.Notices;

/// <summary>Tells the player of new tables, and when to start again for them.</summary>
public sealed partial class GameDataModifyManager : Component
{
    public void InitView(IScene scene) { }

    public void OnSceneChange(IScene scene, SceneId sceneId) { }
}
