/*
 * Runs the bundle update as a chain of steps that popup callbacks and the frame loop advance
 * together. StartPatch makes the bundle manager, loads the list and then waits on a completion
 * source. The disk check sets CheckPatch, from where OnFrame asks the player or goes straight on,
 * starts the download and feeds the gauge. Only SetDownloadComplete releases StartPatch, so a
 * player who declines leaves it waiting while the game quits.
 */
using Game.Platform;
using Game.Services;
using Game.Services.Assets;
using Game.Services.Delivery;
using Game.Services.Network;
using Game.Services.Texts;
using QvEngine;
using static Game.Platform.PlatformService;

namespace Game.Shell.Patching;

/// <summary>
/// Brings the bundles up to date at the start of the game: looks for room, asks the player, downloads with a gauge, and offers another try
/// for what could not be had.
/// </summary>
public sealed class PatchProcess : Component
{
    /// <summary>
    /// Room in bytes that must stay free beyond the download: 200 × 1,048,576 = 209,715,200.
    /// </summary>
    private const long Reserve = 200 << 20;
    private const long MegaByte = 1 << 20;

    private readonly TaskCompletionSource _done = new();
    private BundleManager _bundles = null!;
    private IPatchView _view = null!;
    private bool _patchAccept;
    private int _patchCount;
    private (int File, int Percent) _shown;

    public PatchStep CurPatchStep { get; private set; }

    /// <summary>The room on the device, in bytes.</summary>
    internal Func<long> FreeSpace { get; set; } = NativeUtil.Instance.GetUsableDiskSpace;

    private static GameService Game => GameService.Instance;

    /// <summary>Completes when the game may go on. Who declines the download, or has no room for it, leaves the game.</summary>
    public async Task StartPatch(IPatchView view)
    {
        // Without bundles the step stays None, so OnFrame has nothing to do.
        if (!Game.BuildConfig.IsUsingBundle) return;
        _view = view;
        string? packaged = Game.BuildConfig.IsStreamingAssetBundle ? Path.Combine(Game.BuildConfig.PackageFolder, "Bundles") : null;
        // A manager left from an earlier start is disposed before the new one takes its place.
        ResourceManager.Bundles?.Dispose();
        ResourceManager.Bundles = _bundles = new BundleManager(Game.CDNConfig.GetAssetBundleInfo()?.URL ?? "", packaged);
        await LoadList();
        await _done.Task;
    }

    protected override void OnFrame()
    {
        if (CurPatchStep == PatchStep.Downloading) UpdateGauge();
        else if (CurPatchStep == PatchStep.CheckPatch) UpdateCheckPatch();
        else if (CurPatchStep == PatchStep.DownloadStart)
        {
            // The step changes before the call: the next frame must not start a second download,
            // and ProcessPatch may already set a later step before it returns.
            CurPatchStep = PatchStep.Downloading;
            _ = ProcessPatch();
        }
    }

    private static void Send(TS_EventProcessType process) => Game.PlatformService.SendVeskEvent(TS2_EventType.ts2_download, process);

    private static void OfferRetry(Action retry, Action goOn) =>
        Game.PopupManager.OpenSystemErrorPopup(LocalText.GetSystemString("SYS_MSG_NETWORK_UNSTABLE"), retry, goOn);

    private async Task LoadList()
    {
        // Going on after a failure checks the disk with whatever the manager knows by then.
        if (await _bundles.DownloadAssetBundleListXML(Lifetime)) CheckDiskSpace();
        else OfferRetry(() => _ = LoadList(), CheckDiskSpace);
    }

    private void CheckDiskSpace()
    {
        long free = FreeSpace(), need = _bundles.NeedDownloadSize;
        Log.Info($"Space Free : {free / MegaByte}, Space Need : {need / MegaByte}");
        // With 240 MB free and 50 needed, 240 - 200 = 40 is too little and the game quits; with
        // 250 free it goes on. When nothing is needed, a full disk does not matter.
        if (need > 0 && free - Reserve < need) Game.PopupManager.OpenMessagePopup(LocalText.GetSystemString("SYS_MSG_DOWNLOAD_OUT_OF_MEMORY"), Util.ApplicationQuit);
        else CurPatchStep = PatchStep.CheckPatch;
    }

    private void UpdateCheckPatch()
    {
        // What comes out of this program is no download of which anybody needs to know.
        if (_patchAccept || _bundles.NeedDownloadCount == 0 || ServerLink.IsInside)
        {
            SetDownloadStart();
            return;
        }

        // Leaves CheckPatch before the popup opens, or OnFrame would ask again every frame.
        CurPatchStep = PatchStep.PatchConnect;
        // Whole megabytes, rounded down but at least 1: 5.9 MB reads as 5, 300 KB as 1.
        string question = LocalText.GetSystemString("SYS_MSG_DO_CLIENT_PATCH").Replace("{0}", $"{Math.Max(_bundles.NeedDownloadSize / MegaByte, 1)}", StringComparison.Ordinal);
        Game.PopupManager.OpenMessagePopup_YesNo(question, CheckNetwork, Util.ApplicationQuit);
        _view.SetActivePatch(true);
    }

    private void CheckNetwork()
    {
        // A game that runs with its server needs no network at all.
        if (!NativeUtil.Instance.IsConnectedMobile())
        {
            SetDownloadStart();
            return;
        }

        CurPatchStep = PatchStep.WifiConnect;
        Game.PopupManager.OpenMessagePopup_YesNo(LocalText.GetSystemString("SYS_MSG_DOWNLOAD_NOT_WIFI"), SetDownloadStart, Util.ApplicationQuit);
    }

    private void SetDownloadStart()
    {
        _patchAccept = true;
        // Taken anew at each try, as the total that the gauge text shows.
        _patchCount = _bundles.NeedDownloadCount;
        CurPatchStep = PatchStep.DownloadStart;
        Send(TS_EventProcessType.begin);
    }

    private async Task ProcessPatch()
    {
        var failed = await _bundles.DownloadAssetBundles(Lifetime);
        if (failed.Count == 0) await SetDownloadComplete();
        else
        {
            // Leaving Downloading stops the gauge while the popup is open. A retry skips the
            // questions, and going on finishes with what has arrived.
            CurPatchStep = PatchStep.PatchConnect;
            OfferRetry(SetDownloadStart, () => _ = SetDownloadComplete());
        }
    }

    private void UpdateGauge()
    {
        float progress = _bundles.DownloadProgress;
        // Zero, values above 1 and NaN all fail this pattern and leave the gauge as it was.
        if (progress is not (> 0 and <= 1)) return;
        (int File, int Percent) now = (_bundles.NowFileIndex, (int)(progress * 100));
        // The view is touched only when the file or the whole percent changes: 0.537 and 0.539
        // both give 53.
        if (now == _shown) return;
        _shown = now;
        _view.SetPatchProgress(progress);
        _view.SetPatchStep($"({now.File}/{_patchCount}) ({now.Percent})%");
    }

    private async Task SetDownloadComplete()
    {
        CurPatchStep = PatchStep.DownloadComplete;
        ContentPackage.Renew(await _bundles.Unpack());
        _view.SetActivePatch(false);
        Game.PlatformService.AppEventDownload();
        Send(TS_EventProcessType.end);
        // Comes last, so whoever awaits StartPatch goes on only after the bundles are unpacked and
        // the gauge is hidden.
        _done.TrySetResult();
    }
}
