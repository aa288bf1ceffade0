using QvEngine;

namespace Game.Services.Delivery;

/// <summary>What this build is and where it finds its host.</summary>
public sealed partial class BuildConfig : Component
{
    /// <summary>The folder of everything that came with the game.</summary>
    public string PackageFolder => Resources.Folders[0].Root;

    public bool IsLocalMetaTable => true;

    public void OnInitialize() { }
}
