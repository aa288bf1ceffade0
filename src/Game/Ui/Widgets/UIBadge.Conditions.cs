/*
 * Turns a badge condition into a yes or no in two steps. CategoryOf finds the category under which
 * the badge data manager keeps the data, and Holds fetches that data object and reads the one flag
 * that belongs to the condition. UpdateViewByList asks Holds for one condition after another until
 * one is true, while Listen and StopListening use CategoryOf to hang the badge on the same
 * categories. Nothing is remembered here, so each redraw reads the flags as they are at that
 * moment.
 */
using static Game.Data.BadgeDataManager;

namespace Game.Ui.Widgets;

/// <content>Where each condition reads whether it holds.</content>
public sealed partial class UIBadge
{
    /// <summary>
    /// Leans on the numeric order of BadgeCondition. The arms are tried from top to bottom, and
    /// each upper bound takes whatever the arms above it have left over: Event_CanRewardSeason is
    /// past the notices, is not Inbox_NotRead, and so stops at the bound
    /// Event_CanRewardAchievement. The bounds must therefore stay in ascending order. A condition
    /// inserted inside a range joins that category without a change here, but one added behind the
    /// last bound ends up in TopHonor.
    /// </summary>
    private static Category CategoryOf(BadgeCondition condition) => condition switch
    {
        <= BadgeCondition.Notice_System => Category.Notice,
        BadgeCondition.Inbox_NotRead => Category.Inbox,
        <= BadgeCondition.Event_CanRewardAchievement => Category.Event,
        <= BadgeCondition.Packageshop_1015 => Category.PackageShop,
        <= BadgeCondition.SeasonPass_Lobby => Category.SeasonPass,
        <= BadgeCondition.User_CompleteAchieve => Category.UserInfo,
        <= BadgeCondition.FleaMarket_CommissionBoardRefreshComplete => Category.FleaMarket,
        <= BadgeCondition.Expedition_RefreshComplete => Category.Expedition,
        <= BadgeCondition.Guild_AppearNewRaid => Category.Guild,
        <= BadgeCondition.Tavern_HasTicket => Category.Tavern,
        BadgeCondition.ChallengeTower_Any => Category.ChallengeTower,
        <= BadgeCondition.SkyIsland_NewAppear => Category.SkyIsland,
        <= BadgeCondition.LeagueWar_CanReceiveSeasonReward => Category.LeagueWar,
        <= BadgeCondition.Hero_CanGrow => Category.Hero,
        BadgeCondition.Helper_New => Category.Helper,
        BadgeCondition.Ranking_NewReward => Category.Ranking,
        BadgeCondition.Fate_CanReward => Category.Fate,
        BadgeCondition.Advent_CanSeasonPointReward => Category.Advent,
        _ => Category.TopHonor,
    };

    /// <summary>
    /// The type of the data object picks the outer arm, then the condition picks the flag. Inside a
    /// category the last arm catches whatever is not named, so a new event condition without an arm
    /// of its own would read the achievement flag. Tavern tickets also depend on TicketCount: 1
    /// reads HasTicket1, any other number, such as the default 10, reads HasTicket10. The challenge
    /// tower joins three flags into one condition. Null or an unlisted type counts as not holding,
    /// which leaves the mark dark.
    /// </summary>
    private bool Holds(BadgeCondition condition) => DataManager.Badge.GetData(CategoryOf(condition)) switch
    {
        NoticeData marks => condition switch
        {
            BadgeCondition.Notice_Lobby => marks.NotRead_Lobby,
            BadgeCondition.Notice_Event => marks.NotRead_Event,
            _ => marks.NotRead_System,
        },
        InboxData marks => marks.NotRead,
        EventData marks => condition switch
        {
            BadgeCondition.Event_CanRewardLobby => marks.CanReceiveRewardLobby,
            BadgeCondition.Event_CanRewardSpecial => marks.CanReceiveRewardSpecial,
            BadgeCondition.Event_CanRewardSeason => marks.CanReceiveRewardSeason,
            BadgeCondition.Event_CanRewardNormal => marks.CanReceiveRewardNormal,
            _ => marks.CanReceiveRewardAchievement,
        },
        PackageShopData marks => condition switch
        {
            BadgeCondition.Packageshop_NewItem => marks.NewItem,
            BadgeCondition.Packageshop_DailyFree => marks.DailyReward,
            BadgeCondition.Packageshop_1014 => marks.MonthlyItem_1,
            _ => marks.MonthlyItem_2,
        },
        SeasonPassData marks => condition switch
        {
            BadgeCondition.SeasonPass_Daily => marks.CompleteDailyMission,
            BadgeCondition.SeasonPass_Season => marks.CompleteSeasonMission,
            BadgeCondition.SeasonPass_Reward => marks.CompleteSeosonReward,
            _ => marks.Lobby,
        },
        UserInfoData marks => condition switch
        {
            BadgeCondition.User_UnlockPortrait => marks.UnlockPortrait,
            BadgeCondition.User_UnlockTitle => marks.UnlockTitle,
            BadgeCondition.User_UnlockFlag => marks.UnlockFlag,
            BadgeCondition.User_UnlockFrame => marks.UnlockFrame,
            _ => marks.CompleteAchieve,
        },
        FleaMarketData marks => condition switch
        {
            BadgeCondition.FleaMarket_UnlockGuest => marks.UnlockGuest,
            BadgeCondition.FleaMarket_FreeReward => marks.HasFreeCollect,
            BadgeCondition.FleaMarket_CommissionBoardComplete => marks.CommissionBoardComplete,
            _ => marks.CommissionBoardRefreshComplete,
        },
        ExpeditionData marks => condition == BadgeCondition.Expedition_Complete ? marks.Complete : marks.RefreshComplete,
        GuildData marks => condition == BadgeCondition.Guild_CanAttendance ? marks.CanAttendance : marks.AppearNewRaid,
        TavernData marks => condition == BadgeCondition.Tavern_NewPickup ? marks.NewPickup : TicketCount == 1 ? marks.HasTicket1 : marks.HasTicket10,
        ChallengeTowerData marks => marks.IsSeasonChanged || marks.CanConquerReward || marks.CanSeasonReward,
        SkyIslandData marks => condition == BadgeCondition.SkyIsland_ChangeDay ? marks.ChangeDay : marks.NewIsland,
        LeagueWarData marks => condition == BadgeCondition.LeagueWar_NewSeason ? marks.NewSeason : marks.CanReceiveReward,
        HeroData marks => condition switch
        {
            BadgeCondition.Hero_HasNewHero => marks.HasNew,
            BadgeCondition.Hero_HasPromotable => marks.HasPromotable,
            _ => marks.CanHeroesGrow,
        },
        HelperData marks => marks.New,
        RankingData marks => marks.New,
        FateData marks => marks.CanReward,
        AdventData marks => marks.CanSeasonPointReward,
        TopHonorData marks => marks.CanReward,
        _ => false,
    };
}
