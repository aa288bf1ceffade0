using QvEngine;

namespace Game.Services.Delivery;

/// <content>
/// Reading from bundles. An open one is little more than an open file, because what was read belongs to whoever asked; it stays open until
/// its scene ends or the game loses the focus.
/// </content>
public sealed partial class BundleManager
{
    /// <summary>The bytes of an asset, or null when no bundle has a newer one than the package.</summary>
    public byte[]? LoadObject(string bundleName, string assetName)
    {
        try
        {
            return LoadAssetBundleFromFile(bundleName)?.Read(assetName);
        }
        catch (Exception fault) when (Downloads.IsFailure(fault))
        {
            Log.Error($"{assetName} of the bundle {bundleName}: {fault.Message}");
            return null;
        }
    }

    /// <summary>Lets go of the files when a scene is left, and while nobody plays. What is asked for next opens them again.</summary>
    public void UnloadAssetBundle()
    {
        foreach (var bundle in _assetBundleInfoMap.Values) Close(bundle);
    }

    private static void Close(AssetBundleInfo bundle)
    {
        bundle.AssetBundle?.Dispose();
        bundle.AssetBundle = null;
    }

    private AssetBundle? LoadAssetBundleFromFile(string name)
    {
        if (!_assetBundleInfoMap.TryGetValue(name, out var bundle) || bundle.LoadLocation == AssetBundleLoadLocation.None) return null;
        return bundle.AssetBundle ??= new AssetBundle(PathOf(bundle));
    }

    private string PathOf(AssetBundleInfo bundle) =>
        bundle.LoadLocation == AssetBundleLoadLocation.Patch ? MakePatchFilePath(bundle.Name) : Path.Combine(packageFolder!, bundle.Name);
}
