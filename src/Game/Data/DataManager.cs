using Game.Services;
using QvApiModels.Common;

namespace Game.Data;

/// <summary>
/// What the client knows of the player: one manager for each feature, made anew at each start and filled by the server's answers. Keep
/// none of them across a restart; ask here each time.
/// </summary>
public sealed partial class DataManager : SingletonComponent<DataManager>
{
    public UserDataManager User { get; private set; } = null!;
    public HeroDataManager Hero { get; private set; } = null!;
    public ApDataManager Ap { get; private set; } = null!;
    public GameModeDataManager GameMode { get; private set; } = null!;
    public CampaignDataManager Campaign { get; private set; } = null!;
    public PrologueBattleDataManager PrologueBattle { get; private set; } = null!;
    public ChallengeTowerDataManager ChallengeTower { get; private set; } = null!;
    public LeagueDataManager League { get; private set; } = null!;
    public AdventDataManager Advent { get; private set; } = null!;
    public FleaMarketDataManager FleaMarket { get; private set; } = null!;
    public InventoryDataManager Inventory { get; private set; } = null!;
    public ShopDataManager Shop { get; private set; } = null!;
    public HelperDataManager Helper { get; private set; } = null!;
    public InboxDataManager Inbox { get; private set; } = null!;
    public GuildDataManager Guild { get; private set; } = null!;
    public ExpeditionDataManager Expedition { get; private set; } = null!;
    public MissionDataManager Mission { get; private set; } = null!;
    public EventDataManager Event { get; private set; } = null!;
    public ContentUnlockDataManager ContentUnlock { get; private set; } = null!;
    public SkyIslandDataManager SkyIsland { get; private set; } = null!;
    public PackageshopDataManager Packageshop { get; private set; } = null!;
    public TavernDataManager Tavern { get; private set; } = null!;
    public TopHonorDataManager TopHonor { get; private set; } = null!;
    public NoticeDataManager Notice { get; private set; } = null!;
    public BadgeDataManager Badge { get; private set; } = null!;
    public MaintenanceDataManager Maintenance { get; private set; } = null!;
    public TriggerReviewDataManager TriggerReview { get; private set; } = null!;
    public RankingDataManager Ranking { get; private set; } = null!;
    public SortDropdownDataManager SortDropdown { get; private set; } = null!;
    public SettingBlockDataManager SettingBlockDataManager { get; private set; } = null!;
    public AdSeeDataManager AdSee { get; private set; } = null!;

    /// <summary>The session at the game server.</summary>
    public string SessionId { get; set; } = "";

    /// <summary>Something came that the player shall see. Whoever shows it listens here once, for all restarts.</summary>
    public event Action<List<RewardItem>>? RewardsReceived;

    public void OnInitilize()
    {
        // The old one would go on hearing of adverts, and ask for each reward a second time.
        if (AdSee != null) AdSee.Clear();
        User = new UserDataManager();
        Hero = new HeroDataManager();
        Ap = GameObject.GetOrAdd<ApDataManager>();
        GameMode = new GameModeDataManager();
        Campaign = new CampaignDataManager();
        PrologueBattle = new PrologueBattleDataManager();
        ChallengeTower = new ChallengeTowerDataManager();
        League = new LeagueDataManager();
        Advent = new AdventDataManager();
        FleaMarket = new FleaMarketDataManager();
        Inventory = new InventoryDataManager();
        Shop = new ShopDataManager();
        Helper = new HelperDataManager();
        Inbox = new InboxDataManager();
        Guild = new GuildDataManager();
        Expedition = new ExpeditionDataManager();
        Mission = new MissionDataManager();
        Event = GameObject.GetOrAdd<EventDataManager>();
        ContentUnlock = new ContentUnlockDataManager();
        SkyIsland = new SkyIslandDataManager();
        Packageshop = new PackageshopDataManager();
        Tavern = new TavernDataManager();
        TopHonor = new TopHonorDataManager();
        Notice = new NoticeDataManager();
        Badge = new BadgeDataManager();
        Maintenance = new MaintenanceDataManager();
        TriggerReview = new TriggerReviewDataManager();
        Ranking = new RankingDataManager();
        SortDropdown = new SortDropdownDataManager();
        SettingBlockDataManager = new SettingBlockDataManager();
        AdSee = new AdSeeDataManager();
        ContentUnlock.Initialize(User, Campaign);
        SettingBlockDataManager.Initialize();
        AdSee.Initialize();
    }

    /// <summary>Before the game starts again: ends what runs by itself.</summary>
    public void ClearData()
    {
        GameObject.Remove(Ap);
        GameObject.Remove(Event);
        User.Clear();
        AdSee.Clear();
    }

    internal void ShowRewards(List<RewardItem> rewards) => RewardsReceived?.Invoke(rewards);
}
