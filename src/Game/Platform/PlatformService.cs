using System.Text.Json;
using Game.Platform.Bridge;
using Game.Platform.StandIn;
using QvEngine;
using QvMetaTable.Custom;
using QvSdk.Util;
using static Game.Platform.Bridge.Constants;

namespace Game.Platform;

/// <summary>
/// The one way from the game to the platform and the services around it: sign-in, consent, store, adverts, alarms, analytics and crash reports.
/// It outlives every restart of the game.
/// </summary>
public sealed partial class PlatformService : Component
{
    private static Task? _preparation;

    private Action<ResCheckInspection>? _doneCheckInspection;

    /// <summary>The rest of the game, as far as the platform needs it.</summary>
    public IPlatformHost Host { get; set; } = null!;

    /// <summary>The device's advertising id.</summary>
    public string ADID { get; private set; } = "";

    /// <summary>The store that sells packages for money.</summary>
    public IPackageStore PackageStore => this;

    private static ZLPlugController Bridge => ZLPlugController.Instance;

    /// <summary>Reads the settings and all else that takes longer the first time, on another thread, so that no frame waits for it.</summary>
    public static Task PrepareAsync() => _preparation ??= Task.Run(static () =>
    {
        ServiceLog.Prepare();
        _ = ZorlaPlusSettings.Instance;
        DeviceRecord.Prepare();
    });

    /// <summary>The root service calls it at each start of the game.</summary>
    public void OnInitialize()
    {
        InitializeSnsProvider();
        InitializeCPS();
        InitialzeAdvertisingID();
    }

    protected override void OnStarted() => ThreadSafe_InitializeAdMob();

    /// <summary>Sets the platform up. A second start finds every listener once.</summary>
    public void InitializeZorlaPlus()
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
        InitializeFCM();
        InitializeCrashlytics();
    }

    public void AddActionEventHandler()
    {
        Bridge.OnInspection += OnInspection;
        Bridge.OnRetryPurchase += OnRetryPurchase;
        Bridge.OnRetryUnfinishedPurchaseStart += OnRetryUnfinishedPurchaseStart;
        Bridge.OnRetryUnfinishedPurchaseEnd += OnRetryUnfinishedPurchaseEnd;
        Bridge.OnUnfinishPurchaseCount += OnUnfinishPurchaseCount;
        Bridge.OnCredentialStatus += OnCredentialStatus;
    }

    public void DeleteActionEventHandler()
    {
        Bridge.OnInspection -= OnInspection;
        Bridge.OnRetryPurchase -= OnRetryPurchase;
        Bridge.OnRetryUnfinishedPurchaseStart -= OnRetryUnfinishedPurchaseStart;
        Bridge.OnRetryUnfinishedPurchaseEnd -= OnRetryUnfinishedPurchaseEnd;
        Bridge.OnUnfinishPurchaseCount -= OnUnfinishPurchaseCount;
        Bridge.OnCredentialStatus -= OnCredentialStatus;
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
        Bridge.Request(path, jsonParam, method, requireAccessToken, extraInfo, new ZLEventHandler(static msg => Say($"Request succ: {msg}"), static msg => Say($"Request fail: {msg}")));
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

    public void Restart() => Host.Restart();

    /// <summary>How the platform writes yes.</summary>
    private static bool ConvertBool(string text) => text == nameof(YN.Y);

    /// <summary>Writes to the log without tokens and receipts.</summary>
    private static void Say(string text) => Log.Info(Secrets.Mask(text));

    /// <summary>Reads an answer of the platform. One that is no JSON at all counts as an empty one, so that whoever waits is answered.</summary>
    private static T Read<T>(string msg) where T : class, new()
    {
        try
        {
            return (T)JSON.FromJson(msg, typeof(T));
        }
        catch (JsonException fault)
        {
            Log.Error($"The platform's answer is no {typeof(T).Name}: {fault.Message}");
            return new T();
        }
    }

    private void OnInspection(string msg)
    {
        var state = Read<InspectionCallback>(msg).value;
        _doneCheckInspection?.Invoke(new ResCheckInspection(ConvertBool(state.inspection), ConvertBool(state.kill_app)));
    }

    private void OnRetryUnfinishedPurchaseStart(string msg) => Say($"OnRetryUnfinishedPurchaseStart : {msg}");

    private void OnRetryUnfinishedPurchaseEnd(string msg) => Say($"OnRetryUnfinishedPurchaseEnd : {msg}");

    private void OnUnfinishPurchaseCount(string msg) => Say($"OnUnfinishPurchaseCount : {msg}");

    public sealed record ResCheckInspection(bool IsInspection, bool IsKillApp);

    public sealed class InspectionCallback
    {
        public InspectionValue value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class InspectionValue
    {
        public string kill_app { get; init; } = "";
        public string result_code { get; init; } = "";
        public string inspection { get; init; } = "";
    }
}
