using QvEngine;

namespace Game.Shell.Debugging;

/// <summary>The developers' console.</summary>
public sealed partial class DebugManager : Component
{
    public void OnInitialize(IScene scene) { }

    public void OnSceneChange(IScene scene) { }
}
