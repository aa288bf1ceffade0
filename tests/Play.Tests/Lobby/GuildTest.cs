using Game.Board;
using Game.Data;
using Game.Features.Guilds;
using Game.Shell;
using Game.Showings;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Campaign;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using Play.Tests.Data;
using Play.Tests.Start;
using QvApiModels.Guild.Enums;

namespace Play.Tests.Lobby;

/// <summary>The guild with a real server behind it, entered through its door in town.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildTest : IDisposable
{
    private const int LastStage = 2000018;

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

        // Whoever leaves finds the board as it was, and what they see is what the server counts.
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Board == null);
        _player.Tap("GuildPage/_btnAttendance");
        _player.Until(() => Board is { IsInputOpen: true });
        Assert.Equal((3, Guild.AttendanceGameData.DestroyBlocks, Guild.AttendanceGameData.RemainCount), (puzzle.Steps.Count, puzzle.ViewData.DestroyBlocks, puzzle.ViewData.RemainCount));

        MoveUntil(static () => Guild.AttendanceGameData.Rewarded);
        Assert.Equal(Guild.AttendanceGameData.DestroyBlocks, puzzle.ViewData.DestroyBlocks);
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward));
        _player.Until(CloseTop);
        Assert.False(Guild.CanAttendance());
        Assert.True(SignedInGame.Data.Inventory.Dia >= diamonds);

        // The board of a finished day only shows that it is done.
        _player.Tap("GuildPage/_btnAttendance");
        _player.Pass(120);
        Assert.Null(Game.PopupManager.GetTopPopup());
    }

    [Fact]
    public void Who_is_sent_away_while_they_look_is_led_out_and_told()
    {
        Found("Lanterns");
        _player.Tap("GuildPage/_btnManage");
        _player.Until(static () => Page == PageId.GuildLobbyInfo);
        var own = ContentBase.OfScene<GuildLobbyInfoContent>();
        own.OnNotice();
        _game.Arrange(static player => Departure.Kick(player.Call, Lodges.OfUser(player.Call, player.Id)!, player.Id));

        ContentBase.OfScene<GuildNoticeContent>().OnReqModify("Is anybody there?");
        _player.Until(static () => Page == PageId.Territory);
        Assert.False(Guild.IsInGuildState());
        Assert.Null(Game.PageManager.GetHasOpenedPage<GuildPage>());

        // They may look for another guild at once.
        Game.SceneController.LobbyScene!.Territory.OnReqGetGuildAndUser();
        _player.Until(static () => Page == PageId.GuildCreateJoin);
    }

    private static QVClientPuzzleSystem? Board => Game.PageManager.CurrentPage!.GameObject.GetInChildren<GuildAttendanceView>() is { } view && view != null ? view.Board : null;

    private static bool CloseTop()
    {
        var top = Game.PopupManager.GetTopPopup();
        if (top == null) return true;
        top.OnClick_Escape();
        return false;
    }

    private void Found(string name)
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
        _player.Tap("GuildCreateJoinPage/_btnCreate");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.GuildCreate));
        var create = ContentBase.OfScene<GuildCreateContent>();
        create.OnReqCreate(InventoryDataManager.FreeDiaId, 200, name, "", GuildJoinType.AUTO, 0);
        _player.Tap("CommonCurrencyPopup/_btnConfirm");
        _player.Until(static () => Page == PageId.Guild);
    }

    private void MoveUntil(Func<bool> isDone) => _player.Until(() =>
    {
        if (isDone()) return true;
        if (Board is not { IsInputOpen: true } board) return false;
        _fighter.Tap(board);
        return false;
    });
}
