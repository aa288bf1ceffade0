using QvEngine;
using QvEngine.Storage;

namespace Game.Services.Delivery;

/// <content>
/// Art, sound and layouts. The engine finds them by itself, by their paths and names, so that they must lie on the disk as those of the
/// package do. Boards, rules and guides are read out of their bundles.
/// </content>
public sealed partial class BundleManager
{
    private const string UnpackedFolder = $"{PatchFolder}/Unpacked";
    private const string PictureFolder = "picture";

    /// <summary>What always comes with the game.</summary>
    private const string BuiltIn = "BuiltIn";

    private static readonly string[] EngineFolders = ["atlas", "Clips", "Layouts", PictureFolder, "skeleton", "sound", "Sounds", "Tutorials"];

    /// <summary>Unpacks what is new and gives the folders of all bundles that have such files. Those of older bundles are removed.</summary>
    public Task<string[]> Unpack()
    {
        var bundles = _assetBundleInfoMap.Values.Where(static bundle => bundle.LoadLocation != AssetBundleLoadLocation.None)
            .Select(bundle => (File: PathOf(bundle), Folder: PlayerFiles.PathOf($"{UnpackedFolder}/{bundle.Name}.{bundle.CRC:x8}"))).ToArray();
        string all = PlayerFiles.PathOf(UnpackedFolder);
        return Task.Run(() =>
        {
            string[] folders = [.. bundles.Where(static bundle => Try(bundle.File, () => Unpack(bundle.File, bundle.Folder))).Select(static bundle => bundle.Folder)];
            if (Directory.Exists(all))
                foreach (string old in Directory.GetDirectories(all).Except(folders)) Try(old, () => Remove(old));
            return folders;
        });
    }

    /// <summary>Where the engine looks for a file of a bundle; null for what it does not look for. A picture may lie in any folder.</summary>
    internal static string? PlaceOf(string path)
    {
        string[] parts = path.Split('/');
        if (parts.Contains(BuiltIn, StringComparer.OrdinalIgnoreCase)) return null;
        if (EngineFolders.FirstOrDefault(folder => folder.Equals(parts[0], StringComparison.OrdinalIgnoreCase)) is { } known) return string.Join('/', parts[1..].Prepend(known));
        return Path.GetExtension(path).ToLowerInvariant() is ".png" or ".jpg" ? $"{PictureFolder}/{path}" : null;
    }

    private static bool Unpack(string file, string folder)
    {
        using var bundle = new AssetBundle(file);
        return bundle.UnpackTo(folder, PlaceOf);
    }

    private static bool Remove(string folder)
    {
        Directory.Delete(folder, recursive: true);
        return true;
    }

    /// <summary>A bundle that cannot be unpacked is a line in the log, and the package has to do.</summary>
    private static bool Try(string path, Func<bool> change)
    {
        try
        {
            return change();
        }
        catch (Exception fault) when (Downloads.IsFailure(fault) || fault is ArgumentException)
        {
            Log.Error($"{path}: {fault.Message}");
            return false;
        }
    }
}
