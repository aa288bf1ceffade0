using Game.Board;
using Game.Data;
using Game.Features.Chat;
using Game.Features.Guilds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Campaign;
using LocalServer.Guild;
using LocalServer.Guild.Attendance;
using LocalServer.Guild.Members;
using Play.Tests.Data;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>The guild with a real server behind it, entered through its door in town.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildTest : IDisposable
{
    private const int LastStage = 2000029;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Fighter _fighter = new();

    private static GameService Game => GameService.Instance;

    private static GuildDataManager Guild => SignedInGame.Data.Guild;

    private static PageId Page => Game.PageManager.CurrentPage is { } page && page != null ? page.GetId() : PageId.None;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_founder_plays_the_days_puzzle_to_its_end_and_is_paid_once()
    {
        Found("Wickhouse");
        long diamonds = SignedInGame.Data.Inventory.Dia;
        Assert.Equal((GuildUserGrade.MANAGER, "Wickhouse"), (Guild.GuildAndUser!.GuildUserGrade, Guild.GuildAndUser.GuildName));

        _player.Tap("GuildPage/_btnAttendance");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonImageGuide));
        Game.PopupManager.GetTopPopup()!.OnClick_Escape();
        var puzzle = ContentBase.OfScene<GuildAttendanceContent>();
        MoveUntil(() => puzzle.Steps.Count == 3);

        // Whoever leaves finds the board as it was, and what they see is what the server counts. A double tap leads no farther than the hall.
        _player.Tap("_btnClose");
        Assert.True(_player.TapIfThere("_btnBack"));
        _player.Tap("GuildPage/_btnAttendance");
        _player.Until(() => Board is { IsInputOpen: true });
        Assert.Equal((3, Guild.AttendanceGameData.DestroyBlocks, Guild.AttendanceGameData.RemainCount), (puzzle.Steps.Count, puzzle.ViewData.DestroyBlocks, puzzle.ViewData.RemainCount));

        MoveUntil(static () => Guild.AttendanceGameData.Rewarded);
        Assert.Equal(Guild.AttendanceGameData.DestroyBlocks, puzzle.ViewData.DestroyBlocks);
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward));
        _player.Until(CloseTop);
        Assert.False(Guild.CanAttendance());
        Assert.True(SignedInGame.Data.Inventory.Dia >= diamonds);

        // The hall knows when the next day is there. They go back to it right after the last move, and see there what it has brought.
        _game.PassTo(_game.Clock.GetUtcNow().AddDays(1));
        _player.Until(Guild.CanAttendance);
        _player.Tap("GuildPage/_btnAttendance");
        _player.Until(static () => Board is { IsInputOpen: true });
        MoveUntil(static () => Guild.AttendanceGameData.Rewarded);
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Board == null);
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward));
        _player.Until(CloseTop);

        // The board of a finished day only shows that it is done.
        _player.Tap("GuildPage/_btnAttendance");
        _player.Pass(120);
        Assert.Null(Game.PopupManager.GetTopPopup());
    }

    [Fact]
    public void Merges_of_an_earlier_visit_have_earned_as_many_moves_as_at_the_server()
    {
        const int Moves = 30;
        Found("Tinder");
        _player.Tap("GuildPage/_btnAttendance");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonImageGuide));
        Game.PopupManager.GetTopPopup()!.OnClick_Escape();
        var puzzle = ContentBase.OfScene<GuildAttendanceContent>();
        for (uint seed = 1; seed <= 8; seed++)
        {
            var steps = GuildDay.Record(seed, 12);
            _game.Arrange(player =>
            {
                var day = player.State<AttendanceDay>();
                (day.Seed, day.Moves, day.Steps) = (seed, Moves, steps);
            });
            Game.PageManager.CurrentPage!.OnClick_Escape();
            _player.Until(static () => Board == null);
            _player.Tap("GuildPage/_btnAttendance");
            _player.Until(static () => Board is { IsInputOpen: true });
            var server = new GuildAttendanceSimulator().SimulateAndGetResult(seed, Moves, steps);
            Assert.Equal((seed, server.DestroyBlocks, server.RemainCount), ((uint)puzzle.ViewData.Seed, puzzle.ViewData.DestroyBlocks, puzzle.ViewData.RemainCount));
        }
    }

    [Fact]
    public void Who_is_sent_away_while_they_look_is_led_out_and_told()
    {
        Found("Lanterns");
        _player.Tap("GuildPage/_btnManage");
        _player.Until(static () => Page == PageId.GuildLobbyInfo);
        var own = ContentBase.OfScene<GuildLobbyInfoContent>();
        own.OnNotice();
        SendAway();

        ContentBase.OfScene<GuildNoticeContent>().OnReqModify("Is anybody there?");
        _player.Until(static () => Page == PageId.Territory);
        Assert.False(Guild.IsInGuildState());
        Assert.Null(Game.PageManager.GetHasOpenedPage<GuildPage>());

        // They may look for another guild at once.
        Game.SceneController.LobbyScene!.Territory.OnReqGetGuildAndUser();
        _player.Until(static () => Page == PageId.GuildCreateJoin);
    }

    [Theory]
    [InlineData(false)]                         // in the guild's chat
    [InlineData(true)]                          // in town, and the line was cut just then
    public void Who_is_sent_away_hears_of_it_and_the_towns_chat_stays_open_to_them(bool isCutOff)
    {
        Found("Lanterns");
        _player.Until(static () => Game.ChatManager.GuildChannel.Length > 0);
        _player.ClearScreen();
        var chat = ContentBase.OfScene<CommunityContent>();
        if (isCutOff)
        {
            Game.PageManager.CurrentPage!.OnClick_Escape();
            Game.NetworkHandler.Client!.Impl.WebSocketClient.OnApplicationPause(true);
            SendAway();
        }
        else
        {
            _ = chat.InitializeGuildAsync();
            _player.Until(static () => Page == PageId.Community);
            SendAway();
            _player.Until(static () => Page == PageId.Territory);
        }

        // An offer may have come to town meanwhile.
        var lobby = Game.SceneController.LobbyScene!;
        _player.Until(() => Player.CloseWhatCame() && !lobby.IsEntering);
        lobby.OnSelectCommunity();
        _player.Until(static () => Page == PageId.Community);
        Assert.Equal((false, Game.ChatManager.LocalChannel, ""), (Guild.IsInGuildState(), chat.CurrentChannelId, Game.ChatManager.GuildChannel));
        Assert.Null(Game.PopupManager.GetTopPopup());
    }

    [Fact]
    public void Who_is_the_last_one_by_now_reads_that_the_guild_ends_with_them()
    {
        Found("Lanterns");
        _game.Clock.Ahead += TimeSpan.FromSeconds(90);
        _player.Tap("GuildPage/_btnManage");
        _player.Until(static () => Page == PageId.GuildLobbyInfo);
        Assert.Equal(2, Members.Count);
        _game.Arrange(static player => Departure.Kick(player.Call, Lodges.OfUser(player.Call, player.Id)!, Members[1].UserId));
        Choose("_btnLeave");
        string question = LocalText.GetStringFormat("Guild_Leave_Information_Last", "Lanterns");
        _player.Until(() => Player.Texts().Contains(question));
        Assert.Single(Members);
    }

    [Fact]
    public void A_founder_runs_the_guild_hands_it_over_and_leaves()
    {
        Found("Lamplight");
        _player.Tap("GuildPage/_btnManage");
        _player.Until(static () => Page == PageId.GuildLobbyInfo);

        // From now on who wants to come has to ask.
        Choose("_btnSetting");
        _player.Tap("_tabSetJoinType/_btnRight");
        _player.Tap("GuildCreatePopup/_inputName");
        InputFeed.Text("ers");
        _player.Tap("GuildCreatePopup/_btnModify");
        _player.Until(static () => Guild.Guild!.JoinType == GuildJoinType.GRANT && Game.PopupManager.GetTopPopup() == null);
        Assert.Equal("Lamplighters", Guild.GuildRank!.PlayerGuild!.GuildName);
        Choose("_btnNotice");
        _player.Tap("_inputNotice");
        InputFeed.Text("Soup at nine!");
        _player.Tap("GuildNoticePopup/_btnModify");
        _player.Until(static () => Guild.GetGuildNotice() == "Soup at nine!" && Game.PopupManager.GetTopPopup() == null);

        _game.Clock.Ahead += TimeSpan.FromHours(5);
        Choose("_btnRequestJoin");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.GuildRequestJoining));
        int members = Members.Count, waiting = Guild.GuildUsers!.Joinings!.Count;
        Assert.True(waiting > 2, $"{waiting} wait");
        _player.Tap("GuildRequestJoiningPopup/_btnRefuse");
        _player.Until(() => Guild.GuildUsers!.Joinings!.Count == waiting - 1);
        _player.Tap("GuildRequestJoiningPopup/_btnApprove");
        _player.Until(() => Members.Count == members + 1);
        _player.Tap("GuildRequestJoiningPopup/_btnApprove");
        _player.Until(() => Members.Count == members + 2);
        Game.PopupManager.GetTopPopup()!.OnClick_Escape();

        var (officer, other) = (Members[^1], Members[^2]);
        Manage(officer, "_btnCommander");
        _player.Until(() => GradeOf(officer) == GuildUserGrade.COMMANDER);
        Manage(other, "_btnKickOut");
        _player.Tap("MessagePopup/_btnConfirm");
        _player.Until(() => !Members.Exists(member => member.UserId == other.UserId));
        _player.Until(static () => CloseTop());

        Manage(officer, "_btnManager");
        _player.Tap("MessagePopup/_btnConfirm");
        _player.Until(() => GradeOf(officer) == GuildUserGrade.MANAGER);
        Assert.Equal(GuildUserGrade.CREW, Guild.GuildAndUser!.GuildUserGrade);
        Choose("_btnLeave");
        _player.Tap("_btnConfirm");
        _player.Until(static () => Page == PageId.Territory);
        Assert.False(Guild.IsInGuildState());
        Assert.True(Guild.GetAvailableJointTime() > TimeSpan.FromHours(23));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]                          // they stay among the guilds that one could join, and try once more
    public void Who_knocks_at_a_guild_is_a_member_when_they_come_back_later(bool looksOn)
    {
        LookForGuild();
        var guild = _game.Get(static () => Game.NetworkHandler.Guild.RecommendGuildAsync(0, 100, null))!.Guilds!.First(static one => one.JoinType == GuildJoinType.GRANT);
        _player.Tap("_inputGuildSearch");
        InputFeed.Text(guild.Name!);
        _player.Tap("_btnGuildSearch");

        // Above the row stands the same name, in the field.
        _player.Tap($"{guild.Name}#2");
        _player.Tap("GuildInfoPopup/_btnJoin");
        _player.Until(static () => Game.PopupManager.GetTopPopup() is GuildMessagePopup);
        _player.Until(CloseTop);
        Assert.False(Guild.IsInGuildState());

        _game.Clock.Ahead += TimeSpan.FromMinutes(10);
        if (looksOn)
        {
            _player.Tap($"{guild.Name}#2");
            _player.Tap("GuildInfoPopup/_btnJoin");
            _player.Until(static () => Game.PopupManager.GetTopPopup() is GuildMessagePopup);
            _player.Until(CloseTop);
        }
        else
        {
            Game.PageManager.CurrentPage!.OnClick_Escape();
            _player.Until(static () => Page == PageId.Territory);
            Game.SceneController.LobbyScene!.Territory.OnReqGetGuildAndUser();
        }

        _player.Until(static () => Page == PageId.Guild);
        Assert.Equal(guild.Name, Guild.GuildAndUser!.GuildName);
        _player.Until(static () => Game.ChatManager.GuildChannel.Length > 0);

        // After a look at other guilds the members are where one left them.
        _player.Tap("GuildPage/_btnManage");
        _player.Until(static () => Page == PageId.GuildLobbyInfo);
        var members = Game.PageManager.CurrentPage!.GameObject.GetInChildren<GuildInfo>()!.List.GameObject.Get<ListView>()!;
        members.RefillFromEnd();
        int first = members.FirstRow;
        Choose("_btnSearch");
        _player.Until(static () => Page == PageId.GuildSearch);
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Page == PageId.GuildLobbyInfo);
        Assert.InRange(members.FirstRow, 1, first);
    }

    private void SendAway() => _game.Arrange(static player => Departure.Kick(player.Call, Lodges.OfUser(player.Call, player.Id)!, player.Id));

    private static List<ListGuildUserMember> Members => Guild.GuildUsers!.Members!;

    private static QVClientPuzzleSystem? Board => Game.PageManager.CurrentPage!.GameObject.GetInChildren<GuildAttendanceView>() is { } view && view != null ? view.Board : null;

    private static bool CloseTop()
    {
        var top = Game.PopupManager.GetTopPopup();
        if (top == null) return true;
        top.OnClick_Escape();
        return false;
    }

    private static GuildUserGrade? GradeOf(ListGuildUser somebody) => Members.Find(member => member.UserId == somebody.UserId)?.Grade;

    /// <summary>Opens the menu of the guild's page and takes a line of it.</summary>
    private void Choose(string line)
    {
        _player.Tap("GuildLobbyInfoPage/_btnManage");
        _player.Tap($"GuildLobbyInfoPage/{line}");
    }

    private void Manage(ListGuildUser member, string key)
    {
        Choose("_btnManagement");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.GuildMemberManagement));
        _player.Tap(member.Nickname!);
        _player.Tap($"GuildMemberManagementPopup/{key}");
    }

    private void Found(string name)
    {
        LookForGuild();
        _player.Tap("GuildCreateJoinPage/_btnCreate");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.GuildCreate));
        var create = ContentBase.OfScene<GuildCreateContent>();
        create.OnReqCreate(InventoryDataManager.FreeDiaId, 200, name, "", GuildJoinType.AUTO, 0);
        _player.Tap("CommonCurrencyPopup/_btnConfirm");
        _player.Until(static () => Page == PageId.Guild);
    }

    private void LookForGuild()
    {
        _game.Arrange(static player => player.State<CampaignState>().ClearedStageId = LastStage);
        _game.GiveCurrency(InventoryDataManager.FreeDiaId, 500);
        _game.ArriveInLobby();
        _player.Until(static () => Player.IsInTown && Page == PageId.Campaign);
        Game.SceneController.LobbyScene!.OnSelectTerritory(false, null);
        Game.SceneController.LobbyScene!.Territory.OnReqGetGuildAndUser();

        // The first time, guilds are explained, and a lesson tells of them, before those that one could join.
        _player.Until(static () => Page == PageId.GuildUnlock);
        _player.Until(static () =>
        {
            TownStage.SkipLesson();
            if (Page == PageId.GuildUnlock) Game.PageManager.CurrentPage!.OnClick_Escape();
            return Page == PageId.GuildCreateJoin;
        });
    }

    private void MoveUntil(Func<bool> isDone) => _player.Until(() =>
    {
        if (isDone()) return true;
        if (Board is not { IsInputOpen: true } board) return false;
        _fighter.Tap(board);
        return false;
    });
}
