namespace Game.Services.Delivery;

/// <summary>Where a bundle is read from.</summary>
public enum AssetBundleLoadLocation
{
    /// <summary>It came with the game.</summary>
    StreamingAssets,

    /// <summary>It was downloaded.</summary>
    Patch,

    /// <summary>It must be downloaded first.</summary>
    None,
}
