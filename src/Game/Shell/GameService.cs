using Game.Battle.Repeat;
using Game.Battle.Trials;
using Game.Data;
using Game.Features.Chat;
using Game.MetaTable;
using Game.Platform;
using Game.Requests;
using Game.Services;
using Game.Services.Assets;
using Game.Services.Delivery;
using Game.Services.Films;
using Game.Services.Sounds;
using Game.Settings;
using Game.Shell.Debugging;
using Game.Shell.Notices;
using Game.Stories;
using Game.Ui;
using Game.Ui.Idle;
using Game.Ui.Levelups;
using Game.Ui.Loading;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Toasts;
using Game.Ui.Tooltips;
using QvApiModels.Common;

namespace Game.Shell;

/// <summary>
/// The root of the game: owns every manager and outlives every scene. It makes them once, initialises them in their order at each start of the
/// intro scene, and leads back there when the game must start again. Everything else asks here: <c>GameService.Instance.PopupManager</c>.
/// </summary>
public sealed partial class GameService : SingletonComponent<GameService>
{
    /// <summary>Late answers do nothing once the root is gone.</summary>
    public static bool IsDestroyed { get; private set; }

    /// <summary>Whether the game plays without a server, as the developers' test battles do.</summary>
    public bool TestMode { get; set; }

    /// <summary>The test battle that is played, if it is one of the developer's own.</summary>
    public BattleTestScene? TestBattle { get; set; }

    public PlatformService PlatformService { get; private set; } = null!;
    public UserAuth UserAuth { get; private set; } = null!;
    public NetworkHandler NetworkHandler { get; private set; } = null!;
    public SceneController SceneController { get; private set; } = null!;
    public MetaTableManager MetaTableManager { get; private set; } = null!;
    public DataManager DataManager { get; private set; } = null!;
    public EscapeManager EscapeManager { get; private set; } = null!;
    public ScenePopupManager PopupManager { get; private set; } = null!;
    public GamePopupManager GamePopupManager { get; private set; } = null!;
    public PageManager PageManager { get; private set; } = null!;
    public ToastManager ToastManager { get; private set; } = null!;
    public VideoManager VideoManager { get; private set; } = null!;
    public AtlasService AtlasService { get; private set; } = null!;
    public TextureService TextureService { get; private set; } = null!;
    public UITextureDownload UITextureDownload { get; private set; } = null!;
    public SpriteService SpriteService { get; private set; } = null!;
    public LoadingNotifyManager LoadingNotifyManager { get; private set; } = null!;
    public GameConfig GameConfig { get; private set; } = null!;
    public BuildConfig BuildConfig { get; private set; } = null!;
    public CDNConfig CDNConfig { get; private set; } = null!;
    public SoundManager SoundManager { get; private set; } = null!;
    public ChatManager ChatManager { get; private set; } = null!;
    public TutorialManager TutorialManager { get; private set; } = null!;
    public EchoScreenManager EchoScreenManager { get; private set; } = null!;
    public StoryManager StoryManager { get; private set; } = null!;
    public TooltipManager TooltipManager { get; private set; } = null!;
    public DebugManager DebugManager { get; private set; } = null!;
    public MaintenanceManager MaintenanceManager { get; private set; } = null!;
    public UserLevelupNotify UserLevelupNotify { get; private set; } = null!;
    public RepeatBattleService RepeatBattleService { get; private set; } = null!;
    public GameDataModifyManager GameDataModifyManager { get; private set; } = null!;

    /// <summary>The calls of battles.</summary>
    public EventManager EventManager { get; } = new();

    /// <summary>Makes the managers. None may do more than set itself up: nothing is initialised yet.</summary>
    protected override void OnAwakeSingleton()
    {
        IsDestroyed = false;
        PlatformService = GameObject.GetOrAdd<PlatformService>();
        PlatformService.Host = new PlatformHost(this);
        PlatformService.TrackLaunch();
        NetworkHandler = new NetworkHandler();
        SceneController = GameObject.GetOrAdd<SceneController>();
        DataManager = GameObject.GetOrAdd<DataManager>();
        EscapeManager = GameObject.GetOrAdd<EscapeManager>();
        PopupManager = GameObject.GetOrAdd<ScenePopupManager>();
        GamePopupManager = GameObject.GetOrAdd<GamePopupManager>();
        PageManager = GameObject.GetOrAdd<PageManager>();
        ToastManager = GameObject.GetOrAdd<ToastManager>();
        VideoManager = GameObject.GetOrAdd<VideoManager>();
        EchoScreenManager = GameObject.GetOrAdd<EchoScreenManager>();
        AtlasService = GameObject.GetOrAdd<AtlasService>();
        TextureService = GameObject.GetOrAdd<TextureService>();
        UITextureDownload = GameObject.GetOrAdd<UITextureDownload>();
        SpriteService = GameObject.GetOrAdd<SpriteService>();
        LoadingNotifyManager = GameObject.GetOrAdd<LoadingNotifyManager>();
        GameConfig = GameObject.GetOrAdd<GameConfig>();
        BuildConfig = GameObject.GetOrAdd<BuildConfig>();
        CDNConfig = GameObject.GetOrAdd<CDNConfig>();
        MetaTableManager = new MetaTableManager(new MetaTableHost(this), Downloads.Http);
        UserAuth = new UserAuth();
        SoundManager = GameObject.GetOrAdd<SoundManager>();
        ChatManager = GameObject.GetOrAdd<ChatManager>();
        TutorialManager = GameObject.GetOrAdd<TutorialManager>();
        StoryManager = GameObject.GetOrAdd<StoryManager>();
        TooltipManager = GameObject.GetOrAdd<TooltipManager>();
        DebugManager = GameObject.GetOrAdd<DebugManager>();
        MaintenanceManager = GameObject.GetOrAdd<MaintenanceManager>();
        GameDataModifyManager = GameObject.GetOrAdd<GameDataModifyManager>();
        UserLevelupNotify = GameObject.GetOrAdd<UserLevelupNotify>();
        RepeatBattleService = GameObject.GetOrAdd<RepeatBattleService>();
        DataManager.RewardsReceived += ShowRewards;
    }

    /// <summary>What came without a screen that asked for it.</summary>
    private void ShowRewards(List<RewardItem> rewards) => PopupManager.OpenRewardPopup(UIUtils.GetRewardList(rewards));

    protected override void OnQuit()
    {
        QvLocalPreference.Save();
        UserAuth.OnQuit();
    }

    protected override void OnDestroySingleton()
    {
        IsDestroyed = true;
        UserAuth.OnDestroy();
        if (_gameView != null) _gameView.GameObject.Destroy();
    }
}
