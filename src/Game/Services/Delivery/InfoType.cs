namespace Game.Services.Delivery;

/// <summary>What a build says of itself. The names are those in its file.</summary>
public enum InfoType
{
    Version,
    BuildNumber,
    OneStore,
    Huawei,
    ObbNumber,
    LocalCDN,
    CDNUrl,
    LocalMetaTable,
    UsingBundle,
    StreamingAssetBundle,

    /// <summary>The host of the films; empty: the game's own.</summary>
    VideoUrl,
}
