using QvEngine;
using QvEngine.Storage;

namespace Game.Services.Delivery;

/// <content>The download of what is missing.</content>
public sealed partial class BundleManager
{
    private long _arrived;

    /// <summary>The bundle that is on its way; null before the first.</summary>
    public string? NowLoadingFile { get; private set; }

    /// <summary>Which of the missing bundles that is, from 1.</summary>
    public int NowFileIndex { get; private set; }

    /// <summary>How much of it is there, from 0 to 1.</summary>
    public float DownloadProgress => NowLoadingFile is { } name && _assetBundleInfoMap[name].Size is > 0 and var size ? (float)Interlocked.Read(ref _arrived) / size : 0;

    /// <summary>Downloads what is missing, one after the other, and gives the names of those that could not be had. Another call tries them again.</summary>
    public async Task<IReadOnlyList<string>> DownloadAssetBundles(CancellationToken cancel = default)
    {
        var failed = new List<string>();
        NowFileIndex = 0;
        foreach (var bundle in Missing.ToList())
        {
            Interlocked.Exchange(ref _arrived, 0);
            (NowLoadingFile, NowFileIndex) = (bundle.Name, NowFileIndex + 1);
            if (!await DownloadAssetBundle(bundle, cancel)) failed.Add(bundle.Name);
        }

        // Tells the next start what there is, should the host not answer then.
        if (_bytesFromCDN != null) PlayerFiles.Write($"{PatchFolder}/{FileNameAssetBundleList}", _bytesFromCDN);
        return failed;
    }

    private async Task<bool> DownloadAssetBundle(AssetBundleInfo bundle, CancellationToken cancel)
    {
        string path = MakePatchFilePath(bundle.Name);
        var file = new WantedFile(MakeAssetBundleURL(bundle.Name, bundle.URL), path, $"{bundle.CRC:x8}", bundle.Size, part => IsWhole(bundle, part));
        try
        {
            await Downloads.GetFile(file, arrived => Interlocked.Exchange(ref _arrived, arrived), cancel);
            bundle.LoadLocation = AssetBundleLoadLocation.Patch;
            Log.Info($"BundleManager::Patch Ok... : {path}");
            return true;
        }
        catch (Exception fault) when (Downloads.IsFailure(fault))
        {
            Log.Error($"The bundle {bundle.Name}: {fault.Message}");
            return false;
        }
    }
}
