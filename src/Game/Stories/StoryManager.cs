using Game.Shell;
using QvEngine;

namespace Game.Stories;

/// <summary>Stories.</summary>
public sealed partial class StoryManager : Component
{
    public void OnInitialize(IScene scene) { }

    public void OnSceneChange(IScene scene) { }
}
