namespace Game.Shell.Patching;

/// <summary>How far the update of the bundles is.</summary>
public enum PatchStep
{
    None,

    /// <summary>There is room for what is missing.</summary>
    CheckPatch,

    /// <summary>The player is asked whether to download it.</summary>
    PatchConnect,

    /// <summary>The player is asked whether it may cost them money.</summary>
    WifiConnect,

    DownloadStart,
    Downloading,
    DownloadComplete,
    Finish,
}
