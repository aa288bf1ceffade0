using QvEngine;
using QvEngine.Storage;

namespace Game.Services.Delivery;

/// <summary>
/// The bundles: files of the package that have changed since it was built. The host's list says which there are, and their checksums
/// decide whether one came with the game, was downloaded before, or must be fetched now.
/// </summary>
/// <param name="address">The folder of all bundles on the content host; empty when there is none.</param>
/// <param name="packageFolder">The folder of the bundles that came with the game, or null.</param>
public sealed partial class BundleManager(string address, string? packageFolder) : IDisposable
{
    private const string FileNameAssetBundleList = "AssetBundleList.xml";
    private const string PatchFolder = "Patch";
    private const string Platform = "Android";
    private const int LargestList = 4 << 20;

    private readonly OrderedDictionary<string, AssetBundleInfo> _assetBundleInfoMap = [];

    private byte[]? _bytesFromCDN;

    /// <summary>The host's list, or an empty text without a host.</summary>
    public string AssetBundleListUrl => MakeAssetBundleURL(FileNameAssetBundleList, Platform);

    /// <summary>How many bundles must be downloaded.</summary>
    public int NeedDownloadCount => Missing.Count();

    /// <summary>How many bytes they have.</summary>
    public long NeedDownloadSize => Missing.Sum(static bundle => bundle.Size);

    private IEnumerable<AssetBundleInfo> Missing => _assetBundleInfoMap.Values.Where(static bundle => bundle.LoadLocation == AssetBundleLoadLocation.None);

    /// <summary>
    /// Reads the lists and looks where each bundle is. False: the host did not answer, or with nonsense, and what the device has must do.
    /// </summary>
    public async Task<bool> DownloadAssetBundleListXML(CancellationToken cancel = default)
    {
        AssetBundleInfo[] packaged = packageFolder is null ? [] : LoadAssetBundleListXML(packageFolder);
        AssetBundleInfo[]? current = null;
        if (AssetBundleListUrl.Length > 0)
            try
            {
                byte[] list = await Downloads.GetBytes(AssetBundleListUrl, LargestList, cancel);
                (current, _bytesFromCDN) = (AssetbundleUtil.LoadAssetBundleInfo(list), list);
            }
            catch (Exception fault) when (Downloads.IsFailure(fault))
            {
                Log.Error($"The list of bundles: {fault.Message}");
            }

        var known = current ?? (packaged.Length > 0 ? packaged : LoadAssetBundleListXML(PlayerFiles.PathOf(PatchFolder)));
        await MakeAssetBundleLoadLocationMap(known, packaged);
        return current != null || AssetBundleListUrl.Length == 0;
    }

    public string MakeAssetBundleURL(string name, string folder) => address.Length == 0 ? "" : $"{address}/{folder}/{name}";

    public void Dispose()
    {
        UnloadAssetBundle();
        _assetBundleInfoMap.Clear();
    }

    private static string MakePatchFilePath(string name) => PlayerFiles.PathOf($"{PatchFolder}/{name}");

    /// <summary>Without a list there are no bundles.</summary>
    private static AssetBundleInfo[] LoadAssetBundleListXML(string folder)
    {
        try
        {
            string file = Path.Combine(folder, FileNameAssetBundleList);
            return File.Exists(file) ? AssetbundleUtil.LoadAssetBundleInfo(File.ReadAllBytes(file)) : [];
        }
        catch (Exception fault) when (Downloads.IsFailure(fault))
        {
            Log.Warning($"{folder}: {fault.Message}");
            return [];
        }
    }

    /// <summary>The disk may have changed what was downloaded, so that only the file itself counts.</summary>
    private static bool IsWhole(AssetBundleInfo bundle, string path)
    {
        var file = new FileInfo(path);
        return file.Exists && file.Length == bundle.Size && Crc32.OfFile(path) == bundle.CRC;
    }

    private async Task MakeAssetBundleLoadLocationMap(AssetBundleInfo[] bundles, AssetBundleInfo[] packaged)
    {
        Dispose();
        await Task.Run(() =>
        {
            foreach (var bundle in bundles)
                bundle.LoadLocation =
                    bundle.CRC != 0 && Array.Exists(packaged, each => each.Name == bundle.Name && each.CRC == bundle.CRC) ? AssetBundleLoadLocation.StreamingAssets
                    : IsWhole(bundle, MakePatchFilePath(bundle.Name)) ? AssetBundleLoadLocation.Patch
                    : AssetBundleLoadLocation.None;
        });
        foreach (var bundle in bundles) _assetBundleInfoMap.Add(bundle.Name, bundle);
    }
}
