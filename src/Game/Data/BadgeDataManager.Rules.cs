/*
 * Works out the flags of a badge category from what the other data managers hold at that moment.
 * SetData calls Rebuild, which picks the category's arm and returns a new record; the event,
 * season pass and user info arms leave this to helpers that combine or order several queries. No
 * result is kept here, so a mark stays as it was until SetData runs again for its category.
 */
using QvApiModels.ContentsUnlock;
using static Game.Data.MissionDataManager;
using static Game.Data.NoticeDataManager;

namespace Game.Data;

/// <content>What lights each mark.</content>
public sealed partial class BadgeDataManager
{
    /// <summary>
    /// A locked tower or island, or a missing guild, gives a record of false flags and not null,
    /// because SetData stores only what is not null: with null a mark lit earlier would stay lit.
    /// Null is left for a category without an arm, whose listeners SetData still calls. The top
    /// honour pattern is false as well while there is no SelectResponse.
    /// </summary>
    private static Data? Rebuild(Category category) => category switch
    {
        Category.Inbox => new InboxData(Managers.Inbox.HasNotReadItem()),
        Category.Event => GetEventData(Managers.Event),
        Category.PackageShop => new PackageShopData(
            Managers.Packageshop.HaveNewItem(), Managers.Packageshop.CanReceiveDailyReward(), Managers.Packageshop.CanReceive_Item_1014, Managers.Packageshop.CanReceive_Item_1015),
        Category.SeasonPass => GetSeasonPassData(Managers.Mission),
        Category.UserInfo => GetUserInfoData(Managers.User),
        Category.FleaMarket => new FleaMarketData(
            Managers.ContentUnlock.IsOpen(ContentsType.FleaMarket) && Managers.Hero.HasNewBadgeHero(HeroDataManager.Page.FleaMarketCustomerCollect),
            Managers.FleaMarket.HasFreeCollect),
        Category.Expedition => new ExpeditionData(Managers.Expedition.IsExpeditionComplete(), Managers.Expedition.IsRefreshComplete()),
        Category.Guild => Managers.Guild.IsInGuildState() ? new GuildData(Managers.Guild.CanAttendance(), Managers.Guild.IsNewRaid) : new GuildData(false, false),
        Category.Tavern => new TavernData(Managers.Inventory.HasTavernTicket(1), Managers.Inventory.HasTavernTicket(10), Managers.Tavern.HasNewPickup()),
        Category.ChallengeTower => Managers.ContentUnlock.IsOpen(ContentsType.ChallengeTower)
            ? new ChallengeTowerData(Managers.ChallengeTower.IsSeasonChanged(), Managers.ChallengeTower.CanConquerReward(), Managers.ChallengeTower.CanSeasonReward())
            : new ChallengeTowerData(false, false, false),
        Category.SkyIsland => Managers.ContentUnlock.IsOpen(ContentsType.SkyIsland)
            ? new SkyIslandData(Managers.SkyIsland.ChangedResetTicket(), Managers.SkyIsland.HasNewIsland())
            : new SkyIslandData(false, false),
        Category.LeagueWar => new LeagueWarData(Managers.League.IsSeasonEnter()),
        Category.Hero => new HeroData(Managers.Hero.HasNewBadgeHero(HeroDataManager.Page.Heroes), Managers.Hero.CanHeroesGrow(), Managers.Hero.HasPromotable()),
        Category.Helper => new HelperData(Managers.Helper.HasNewHelper(HelperDataManager.Page.Heroes)),
        Category.Ranking => new RankingData(Managers.Ranking.HaveNewReward()),
        Category.Notice => new NoticeData(
            Managers.Notice.HasNotReadItem(ReadNoticeType.ALL), Managers.Notice.HasNotReadItem(ReadNoticeType.EVENT), Managers.Notice.HasNotReadItem(ReadNoticeType.SYSTEM)),
        Category.Fate => new FateData(Managers.Hero.CanFateReward()),
        Category.Advent => new AdventData(Managers.Advent.HasSeasonReward()),
        Category.TopHonor => new TopHonorData(Managers.TopHonor.SelectResponse is { TopHonorRewardAble: true }),
        _ => null,
    };

    /// <summary>
    /// The first flag sums up the rest: with only a season reward waiting the record is true,
    /// false, true, false, false, and with only a trade badge it is true and then four times false.
    /// </summary>
    private static EventData GetEventData(EventDataManager events)
    {
        // The parts are taken by position, so their order must match what HasReceiveRewardList
        // returns.
        var (special, season, normal, achievement) = events.HasReceiveRewardList();
        // The trade badge and the checked reward are asked only when none of the four rewards
        // waits.
        return new EventData(special || season || normal || achievement || events.IsEventTradeBadge() || events.IsCheckedReward(), special, season, normal, achievement);
    }

    /// <summary>
    /// The last flag, for the lobby, comes from a query of its own and is not put together here
    /// from the other three, unlike the lobby flag of the events.
    /// </summary>
    private static SeasonPassData GetSeasonPassData(MissionDataManager missions) => new(
        missions.HasSeasonPassReward(SeasonPassType.Daily),
        missions.HasSeasonPassReward(SeasonPassType.Season),
        missions.HasSeasonPassReward(SeasonPassType.Reward),
        missions.HasSeasonPassRewardUnreceivedCount());

    /// <summary>
    /// The portrait flag joins three sources, a new hero, a new helper or a new costume, so seeing
    /// one of them does not put the mark out while another is still new.
    /// </summary>
    private static UserInfoData GetUserInfoData(UserDataManager user) => new(
        Managers.Hero.HasNewBadgeHero(HeroDataManager.Page.UserInfo) || Managers.Helper.HasNewHelper(HelperDataManager.Page.UserInfo) || Managers.Hero.HasNewBadgeHeroCostume,
        user.IsProfileNewItem(UserDataManager.NewItemType.UserTitle),
        user.IsProfileNewItem(UserDataManager.NewItemType.UserFlag),
        user.IsProfileNewItem(UserDataManager.NewItemType.UserFrame),
        Managers.Mission.HasUserQuestReward());
}
