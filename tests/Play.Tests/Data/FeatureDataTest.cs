using Game.Data;
using Game.Requests;
using Game.Shell;
using LocalServer.Campaign;
using LocalServer.Guild.Attendance;
using QvApiModels.Attendance;
using QvApiModels.FleaMarket;
using QvApiModels.Guild;
using QvApiModels.League;
using QvMetaTable.Defines;
using LobbyResponse = QvApiModels.ChallengeTower.LobbyResponse;

namespace Play.Tests.Data;

/// <summary>What each mode of the game keeps for itself, filled by the server.</summary>
[Collection(nameof(SignedInGame))]
public sealed class FeatureDataTest : IDisposable
{
    private const int FirstStage = 2000001, StageOfGuilds = 2000029, DealForLevel12 = 1010;

    private readonly SignedInGame _game = new();

    private static DataManager Data => SignedInGame.Data;

    private static NetworkHandler Network => GameService.Instance.NetworkHandler;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_newcomer_finds_events_and_collects_the_first_day()
    {
        _game.Arrive();
        Data.Event.OnInitialize();
        _game.Ask(done => Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));
        Assert.All(Enum.GetValues<EventPopupType>(), type => Assert.NotEmpty(Data.Event.GetEventInfos(type)!));
        Assert.True(Data.Event.HasReceiveRewardList().Normal); // nobody has looked at the calendar

        Data.Event.SetAttendanceInfoResponse(_game.Get(static () => Network.Event.AttendanceInfoAsync()));
        Assert.True(Data.Event.IsCheckedReward());
        var day = Data.Event.AttendanceInfoResponse!;
        var month = GameService.Instance.MetaTableManager.EventMonthlyAttendanceRepository.Get(day.AttendanceId)!;
        int first = GameService.Instance.MetaTableManager.EventMonthlyAttendanceRewardRepository.GetDayData(month.RewardGroupNum, 1)!.Id;
        Data.Event.SetAttendanceInfoResponse(_game.Ask<AttendanceRewardRecvResponse>(done => Network.Event.AttendanceRewardRecvAsync([first], done)));
        Assert.Equal((false, true), (Data.Event.IsCheckedReward(), Data.Event.IsAttendanceRewarded(first)));

        _game.Ask(Data.Mission.RequestSeasonPass);
        Assert.True(Data.Mission.IsAvailSeasonPass() && Data.Mission.SeasonPassDailyMissions!.Count > 0);
        _game.Ask(Data.Mission.OnReqMissionLobbyAlarm);
        Assert.Equal(Data.Mission.HasSeasonPassReward(MissionDataManager.SeasonPassType.None), Data.Mission.HasSeasonPassRewardUnreceivedCount());
    }

    [Fact]
    public void The_shop_waits_for_a_package_that_was_just_earned_but_not_for_ever()
    {
        _game.Arrive();
        Data.Packageshop.RequestPackageInfo();
        _game.Until(() => Data.Packageshop.PackageDisplayStands.Count > 0);
        Assert.True(Data.Packageshop.HaveNewItem());
        _game.Ask(Data.Packageshop.RequestDailyFree);
        Assert.True(Data.Packageshop.CanReceiveDailyReward());

        Data.Packageshop.NeedReceiveTimeDealPackageOnUserLevelUp(11);
        Assert.False(Data.Packageshop.NeedWaitDisplayStandResponse); // nothing is sold for that
        Data.Packageshop.NeedReceiveTimeDealPackageOnUserLevelUp(12); // the server knows better
        Assert.True(Data.Packageshop.NeedWaitDisplayStandResponse);
        _game.Until(() => !Data.Packageshop.NeedWaitDisplayStandResponse);
        Assert.Null(Data.Packageshop.GetDisplayStand(DealForLevel12));
    }

    [Fact]
    public void After_thirty_stages_every_mode_is_open_and_says_where_to_begin()
    {
        _game.Arrive();
        for (int stage = FirstStage; stage < FirstStage + 30; stage++) _game.Win(stage);
        _game.Ask(Data.ContentUnlock.RequestContentsInfoAsync);

        Data.ChallengeTower.OnLobbyResponse(_game.Ask<LobbyResponse>(static done => Network.ChallengeTower.GetLobbyAsync(done)));
        Assert.True(Data.ChallengeTower.IsSeasonChanged() && Data.ChallengeTower.NextStageId > 0);
        Data.SkyIsland.GetLobbyAsync();
        _game.Until(() => Data.SkyIsland.SkyIslandLobbyResponse != null);
        Assert.True(Data.SkyIsland.HasNewIsland());
        Data.FleaMarket.SetStallResponse(_game.Ask<GetStallResponse>(Network.FleaMarket.GetStallsAsync));
        Data.FleaMarket.SetStalls(_game.Ask<PurchaseResponse>(done => Network.FleaMarket.PurchaseStallAsync(1, done)).Stalls);
        Data.FleaMarket.UpdateMainStalls(_game.Ask<SetMainStallResponse>(done => Network.FleaMarket.SetMainStallAsync(1, done)).MainStall!);
        Assert.True(Data.FleaMarket.GetStall(1)!.IsMain && Data.FleaMarket.GetCustomerDatas().Count > 0);
        _game.Ask(Data.Expedition.OnReqExpeditionProgress);
        Assert.NotEmpty(Data.Expedition.Slots!);

        // The street may rest today.
        _game.Ask(done => Data.Advent.GetLobbyAsync(done, null));
        Data.Advent.SetCurrentAdventLobbyToIndex(0);
        Assert.Equal(Data.Advent.GetAdventLobbyCount() > 0, Data.Advent.CurrentAdventData != null);

        Assert.True(_game.Ask<bool>(Data.League.OnReqLeagueWarProgress) && _game.Ask<bool>(Data.TopHonor.OnReqTopHonorProgress));
        var league = _game.Ask<LeagueLobby>(done => Network.League.GetLobbyAsync(done, null));
        Data.League.SetLeagueLobby(league);
        _game.Get(() => Finish(Data.League.OnReqFateBuffAsync(league.Opponents)));
        Assert.All(league.Opponents!, opponent => Assert.Equal(opponent.DeckPower, Data.League.GetPower(opponent.UniqueId, opponent.Deck)));
    }

    [Fact]
    public void A_new_member_finds_the_guild_at_war()
    {
        _game.Arrive();
        _game.Arrange(static player => player.State<CampaignState>().ClearedStageId = StageOfGuilds);
        _game.Ask(Data.ContentUnlock.RequestContentsInfoAsync);
        _game.Ask(done => Data.Guild.OnReqGetGuildAndUserAsync(done));
        Assert.True(Data.Guild.IsAvailableJoinState());
        var guilds = _game.Ask<RecommendGuildResponse>(done => Network.Guild.RecommendGuildAsync((int)GuildDataManager.GuildLangType, 10, done)).Guilds!;
        var open = guilds.First(guild => guild is { JoinType: QvApiModels.Guild.Enums.GuildJoinType.AUTO });
        Data.Guild.SetGuildAndUser(_game.Ask<SendJoinGuildResponse>(done => Network.Guild.SendJoinGuildAsync(open.GuildId, done)).GuildAndUser);
        _game.Get(() => Finish(Data.Guild.GetGuildAsync()));
        Assert.Equal(open.Name, Data.Guild.Guild!.Name);
        Assert.Contains(Data.Guild.GuildUsers!.Members!, member => member.UserId == Data.User.UserId);
        Assert.NotNull(_game.Get(() => Data.Guild.GetGuildLobbyAsync(null)));
        Assert.True(Data.Guild.CanAttendance() && Data.Guild.WarLobbyResponse != null);

        // Only the guild's lobby knows that the puzzle is done for today.
        Assert.True(IsPuzzleMarked());
        _game.Arrange(static player => AttendanceDays.Today(player).IsRewarded = true);
        Assert.NotNull(_game.Get(() => Data.Guild.GetGuildLobbyAsync(null)));
        Assert.False(IsPuzzleMarked());

        static bool IsPuzzleMarked() => ((BadgeDataManager.GuildData)Data.Badge.GetData(BadgeDataManager.Category.Guild)!).CanAttendance;
    }

    [Fact]
    public void Whoever_waits_for_events_is_let_go_when_the_line_is_cut()
    {
        _game.Arrive();
        Task waiting = Data.Event.GetUserEventMissionsAsync(EventPopupType.List);
        Network.Release();
        _game.Until(() => waiting.IsCompletedSuccessfully);
        Assert.Null(Data.Event.GetEventInfos(EventPopupType.List));
    }

    private static async Task<bool> Finish(Task work)
    {
        await work;
        return true;
    }
}
