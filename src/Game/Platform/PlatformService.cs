using Game.Platform.Bridge;
using Game.Platform.Parts;
using Game.Platform.StandIn;
using QvEngine;

namespace Game.Platform;

/// <summary>
/// The one way from the game to the platform and the services around it: sign-in, consent, store, adverts, alarms, analytics and crash reports.
/// It only knows who does what: each of these is a part of its own. It outlives every restart of the game.
/// </summary>
public sealed partial class PlatformService : Component
{
    private static Task? _preparation;

    private readonly Account _account;
    private readonly Consent _consent;
    private readonly Nation _nation;
    private readonly PackageStore _store;
    private readonly Alarms _alarms;
    private readonly Tracking _tracking;
    private readonly CrashReports _crashes = new();
    private readonly SupportMail _mail;
    private readonly Sponsorship _sponsorship;
    private readonly Achievements _achievements;
    private readonly Connection _connection;
    private readonly Failures _failures;
    private RewardedAdverts _adverts = null!;

    public PlatformService()
    {
        _account = new Account(this);
        _consent = new Consent(this);
        _nation = new Nation(this);
        _store = new PackageStore(this, _crashes);
        _alarms = new Alarms(this);
        _tracking = new Tracking(this);
        _mail = new SupportMail(this, _crashes);
        _sponsorship = new Sponsorship(this);
        _achievements = new Achievements(this);
        _connection = new Connection(this, _account, _store);
        _failures = new Failures(this);
    }

    /// <summary>The rest of the game, as far as the platform needs it.</summary>
    public IPlatformHost Host { get; set; } = null!;

    /// <summary>Reads the settings and all else that takes longer the first time, on another thread, so that no frame waits for it.</summary>
    public static Task PrepareAsync() => _preparation ??= Task.Run(static () =>
    {
        ServiceLog.Prepare();
        _ = ZorlaPlusSettings.Instance;
        DeviceRecord.Prepare();
    });

    protected override void OnCreated() => _adverts = GameObject.GetOrAdd<RewardedAdverts>();

    protected override void OnStarted() => ThreadSafe_InitializeAdMob();

    /// <summary>The root service calls it at each start of the game.</summary>
    public void OnInitialize()
    {
        InitializeSnsProvider();
        _achievements.Initialize();
        _sponsorship.InitializeCPS();
        InitialzeAdvertisingID();
    }

    /// <summary>Sets the platform up, at each start and restart.</summary>
    public void InitializeZorlaPlus()
    {
        _connection.Initialize();
        _alarms.InitializeFCM();
        _crashes.Watch();
        AnalyticsEventAppStart();
    }

    public void Restart() => Host.Restart();

    public void ProcessVeskError(VeskFailCallback data, bool forceShowPopup) => _failures.ProcessVeskError(data, forceShowPopup);
}
