/*
 * Holds the flag records of the badge categories, one record type for each category. Rebuild fills
 * a record, SetData stores it under its category, and GetData hands it back as the base type, so a
 * reader has to cast to the record of the category it asked for. The flags are positional and all
 * of type bool, so a changed order still compiles and lights the wrong mark.
 */
namespace Game.Data;

/// <content>The marks of each category.</content>
public sealed partial class BadgeDataManager
{
    public abstract record Data;

    public sealed record NoticeData(bool NotRead_Lobby, bool NotRead_Event, bool NotRead_System) : Data;

    public sealed record InboxData(bool NotRead) : Data;

    /// <summary>
    /// The lobby flag is true whenever one of the other four is, and can also be true alone, for a
    /// trade badge or a checked reward.
    /// </summary>
    public sealed record EventData(
        bool CanReceiveRewardLobby, bool CanReceiveRewardSpecial, bool CanReceiveRewardSeason, bool CanReceiveRewardNormal, bool CanReceiveRewardAchievement) : Data;

    public sealed record PackageShopData(bool NewItem, bool DailyReward, bool MonthlyItem_1, bool MonthlyItem_2) : Data;

    public sealed record SeasonPassData(bool CompleteDailyMission, bool CompleteSeasonMission, bool CompleteSeosonReward, bool Lobby) : Data;

    /// <summary>
    /// UnlockPortrait is also lit by new helpers and new costumes.
    /// </summary>
    public sealed record UserInfoData(bool UnlockPortrait, bool UnlockTitle, bool UnlockFlag, bool UnlockFrame, bool CompleteAchieve) : Data;

    /// <summary>Commissions have no marks yet.</summary>
    public sealed record FleaMarketData(bool UnlockGuest, bool HasFreeCollect, bool CommissionBoardComplete = false, bool CommissionBoardRefreshComplete = false) : Data;

    public sealed record ExpeditionData(bool Complete, bool RefreshComplete) : Data;

    /// <summary>
    /// Both flags are false for a player outside a guild.
    /// </summary>
    public sealed record GuildData(bool CanAttendance, bool AppearNewRaid) : Data;

    public sealed record TavernData(bool HasTicket1, bool HasTicket10, bool NewPickup) : Data;

    public sealed record ChallengeTowerData(bool IsSeasonChanged, bool CanConquerReward, bool CanSeasonReward) : Data;

    public sealed record SkyIslandData(bool ChangeDay, bool NewIsland) : Data;

    /// <summary>Rewards of the league come by mail.</summary>
    public sealed record LeagueWarData(bool NewSeason, bool CanReceiveReward = false) : Data;

    public sealed record HeroData(bool HasNew, bool CanHeroesGrow, bool HasPromotable) : Data;

    public sealed record HelperData(bool New) : Data;

    public sealed record RankingData(bool New) : Data;

    public sealed record FateData(bool CanReward) : Data;

    public sealed record AdventData(bool CanSeasonPointReward) : Data;

    public sealed record TopHonorData(bool CanReward) : Data;
}
