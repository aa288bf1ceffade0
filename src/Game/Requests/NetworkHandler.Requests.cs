using QvSdk;

namespace Game.Requests;

/// <content>The request objects. Ask for them here each time; there are none before the login.</content>
public sealed partial class NetworkHandler
{
    public AuthRequest Auth { get; private set; } = null!;
    public MemberRequest Member { get; private set; } = null!;
    public CampaignRequest Campaign { get; private set; } = null!;
    public ChallengeTowerRequest ChallengeTower { get; private set; } = null!;
    public AdventRequest Advent { get; private set; } = null!;
    public SkyIslandRequest SkyIsland { get; private set; } = null!;
    public HeroRequest Hero { get; private set; } = null!;
    public InventoryRequest Inventory { get; private set; } = null!;
    public ShopRequest Shop { get; private set; } = null!;
    public PackageShopRequest PackageShop { get; private set; } = null!;
    public TavernRequest Tavern { get; private set; } = null!;
    public FleaMarketRequest FleaMarket { get; private set; } = null!;
    public HelperRequest Helper { get; private set; } = null!;
    public LeagueRequest League { get; private set; } = null!;
    public InboxRequest Inbox { get; private set; } = null!;
    public GuildRequest Guild { get; private set; } = null!;
    public ExpeditionRequest Expedition { get; private set; } = null!;
    public EventRequest Event { get; private set; } = null!;
    public MissionRequest Mission { get; private set; } = null!;
    public ContentsUnlockRequest ContentsUnlock { get; private set; } = null!;
    public TopHonorRequest TopHonor { get; private set; } = null!;
    public TopHonorTournamentRequest TopHonorTournament { get; private set; } = null!;
    public NoticeRequest Notice { get; private set; } = null!;
    public MiniGameRequest MiniGame { get; private set; } = null!;
    public FindWayRequest FindWay { get; private set; } = null!;

    private void MakeRequests(QvClient client)
    {
        Auth = new AuthRequest(this, client);
        Member = new MemberRequest(this, client);
        Campaign = new CampaignRequest(this, client);
        ChallengeTower = new ChallengeTowerRequest(this, client);
        Advent = new AdventRequest(this, client);
        SkyIsland = new SkyIslandRequest(this, client);
        Hero = new HeroRequest(this, client);
        Inventory = new InventoryRequest(this, client);
        Shop = new ShopRequest(this, client);
        PackageShop = new PackageShopRequest(this, client);
        Tavern = new TavernRequest(this, client);
        FleaMarket = new FleaMarketRequest(this, client);
        Helper = new HelperRequest(this, client);
        League = new LeagueRequest(this, client);
        Inbox = new InboxRequest(this, client);
        Guild = new GuildRequest(this, client);
        Expedition = new ExpeditionRequest(this, client);
        Event = new EventRequest(this, client);
        Mission = new MissionRequest(this, client);
        ContentsUnlock = new ContentsUnlockRequest(this, client);
        TopHonor = new TopHonorRequest(this, client);
        TopHonorTournament = new TopHonorTournamentRequest(this, client);
        Notice = new NoticeRequest(this, client);
        MiniGame = new MiniGameRequest(this, client);
        FindWay = new FindWayRequest(this, client);
    }
}
