using Game.Platform.Bridge;
using QvEngine;
using static Game.Platform.Bridge.Constants;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>The platform itself: setting it up, its news, and requests to its server.</summary>
internal sealed class Connection(PlatformService platform, Account account, PackageStore store) : PlatformPart(platform)
{
    private Action<ResCheckInspection>? _doneCheckInspection;

    /// <summary>Sets the platform up. A second start finds every listener once.</summary>
    public void Initialize()
    {
        ZorlaPlusSettings.TargetServer = Host.IsDevServer ? TargetServer.VESK_QA : TargetServer.VESK_LIVE;
        ZorlaPlusSettings.AndroidMarket = Host.IsOneStore ? Android.Market.ONESTORE : Android.Market.GOOGLEPLAY;
        string properties = new PropertyBuilder(ZorlaPlusSettings.ZorlaAppId, ZorlaPlusSettings.ZorlaAppKey, ZorlaPlusSettings.ZorlaAppSecret)
            .TargetServer(ZorlaPlusSettings.TargetServer)
            .LogLevel(Host.IsDevServer ? Constants.LogLevel.DEBUG : Constants.LogLevel.ERROR)
            .ShareUdid(false)
            .AndroidUseImei(true)
            .UseAnalytics(true)
            .UseFacebookADTracking(true)
            .FirebaseAuthUse(true)
            .UseRetryUnfinishedPurchaseOnLogin(false)
            .AndroidMarket(ZorlaPlusSettings.AndroidMarket)
            .AndroidScreenOrientation(ZorlaPlusSettings.AndroidScreenOrientation)
            .AndroidCsboardOrientation(ZorlaPlusSettings.AndroidCSBoardOrientation)
            .ToJSON();
        Bridge.Initialize(properties);
        Bridge.CheckAuthCredential();
        DeleteActionEventHandler();
        AddActionEventHandler();
    }

    public void AddActionEventHandler()
    {
        Bridge.OnInspection += OnInspection;
        Bridge.OnRetryPurchase += store.OnRetryPurchase;
        Bridge.OnRetryUnfinishedPurchaseStart += OnRetryUnfinishedPurchaseStart;
        Bridge.OnRetryUnfinishedPurchaseEnd += OnRetryUnfinishedPurchaseEnd;
        Bridge.OnUnfinishPurchaseCount += OnUnfinishPurchaseCount;
        Bridge.OnCredentialStatus += account.OnCredentialStatus;
    }

    public void DeleteActionEventHandler()
    {
        Bridge.OnInspection -= OnInspection;
        Bridge.OnRetryPurchase -= store.OnRetryPurchase;
        Bridge.OnRetryUnfinishedPurchaseStart -= OnRetryUnfinishedPurchaseStart;
        Bridge.OnRetryUnfinishedPurchaseEnd -= OnRetryUnfinishedPurchaseEnd;
        Bridge.OnUnfinishPurchaseCount -= OnUnfinishPurchaseCount;
        Bridge.OnCredentialStatus -= account.OnCredentialStatus;
    }

    /// <summary>Asks whether the platform is closed for repairs. Later news about it reach the same listener.</summary>
    public void CheckInspection(Action<ResCheckInspection> done)
    {
        _doneCheckInspection = done;
        Bridge.CheckInspection();
    }

    public void CheckInspection()
    {
        Log.Info("ZL::checkInspection");
        Bridge.CheckInspection();
    }

    /// <summary>Sends a request to the platform's own server. Its answer only reaches the log.</summary>
    public void Request(string path, string jsonParam, string method, bool requireAccessToken, string extraInfo)
    {
        Say($"ZL::Request path : {path} {jsonParam}");
        Bridge.Request(path, jsonParam, method, requireAccessToken, extraInfo, new ZLEventHandler(
            static msg => Say($"Request succ: {msg}"), static msg => Say($"Request fail: {msg}")));
    }

    public void SendELK(string type, string jsonParam)
    {
        Say($"ZL::SendELK type : {type} {jsonParam}");
        Bridge.SendELK(type, jsonParam);
    }

    public void SendDownloadLog(string app_version, int status, int file_count, int file_size, string jsonParam)
    {
        Say($"ZL::SendELK Download log: {jsonParam}");
        Bridge.SendDownloadLog(app_version, status, file_count, file_size, jsonParam);
    }

    /// <summary>How the platform writes yes.</summary>
    private static bool ConvertBool(string text) => text == nameof(YN.Y);

    private void OnInspection(string msg)
    {
        var state = Read<InspectionCallback>(msg).value;
        _doneCheckInspection?.Invoke(new ResCheckInspection(ConvertBool(state.inspection), ConvertBool(state.kill_app)));
    }

    private void OnRetryUnfinishedPurchaseStart(string msg) => Say($"OnRetryUnfinishedPurchaseStart : {msg}");

    private void OnRetryUnfinishedPurchaseEnd(string msg) => Say($"OnRetryUnfinishedPurchaseEnd : {msg}");

    private void OnUnfinishPurchaseCount(string msg) => Say($"OnUnfinishPurchaseCount : {msg}");
}
