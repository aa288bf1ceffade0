using Game.Shell;
using QvEngine;

namespace Game.Services.Films;

/// <summary>Shows films.</summary>
public sealed partial class VideoManager : Component
{
    public void OnInitialize(IScene scene) { }

    public void OnSceneChange(IScene scene) { }
}
