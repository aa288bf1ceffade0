using Game.Lobby;
using Game.Shell;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Town;

/// <summary>The town, from a player's first look at it.</summary>
public sealed class TownTest
{
    [Fact]
    public void Every_door_answers_and_the_back_key_leads_to_the_road_and_out()
    {
        using var game = new PlayedGame(usesLine: false);
        game.Open();
        game.Player.BecomePlayer("Juno");

        var lobby = GameService.Instance.SceneController.LobbyScene!;
        Assert.Equal(LobbyBottomContentType.Campaign, lobby.LobbySceneView.CurBottomContentType);
        game.Player.Tap("Town");
        game.Player.Until(static () => PlayedGame.Sees("1-3"));
        lobby.OnSelectTerritory(true, null);
        game.Player.Tap("Library");
        game.Player.Tap("Fates");
        game.Player.Until(static () => GameService.Instance.PageManager.CurrentPage!.GetId() == PageId.Fate);
        Back(game.Player);
        Back(game.Player);
        game.Player.Tap("Tavern");
        game.Player.Until(static () => PlayedGame.Sees("1-3"));

        lobby.OnSelectOutside(true);
        Assert.Equal(LobbyBottomContentType.Outside, lobby.LobbySceneView.CurBottomContentType);
        Back(game.Player);
        Assert.Equal(LobbyBottomContentType.Campaign, lobby.LobbySceneView.CurBottomContentType);
        Back(game.Player);
        game.Player.Until(static () => PlayedGame.Sees("Leave the game?"));
        Back(game.Player);
        game.Player.Until(static () => GameService.Instance.PopupManager.GetTopPopup() == null);

        // A story that is about to begin does not start over that question.
        GameService.Instance.StoryManager.CheckAndPlayChapterStartStory(2, 1, null);
        Press(game.Player);
        game.Player.Until(static () => Player.Story != null);
        Assert.Null(GameService.Instance.PopupManager.GetTopPopup());
        Assert.Empty(game.Errors);
    }

    /// <summary>Nobody has asked for the report of a day's visit, so nobody is asked what to do when it fails.</summary>
    [Fact]
    public void Who_comes_back_to_the_window_the_next_day_is_not_disturbed()
    {
        const string Visit = "/member/access/touch";
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Player.ClearScreen();
        GameService.Instance.PlatformService.SendLoginDate = "0";
        int before = game.Line.Requests.Count(static path => path == Visit);
        game.Line.Decide = static path => path == Visit ? Trouble.Refusal : null;
        ApplicationEvents.SetFocus(false);
        ApplicationEvents.SetFocus(true);
        game.Player.Until(() => game.Line.Requests.Count(static path => path == Visit) > before);
        var next = GameService.Instance.NetworkHandler.Member.GetProfileAsync();
        game.Player.Until(() => next.IsCompleted);
        game.Player.Pass(Aim.FramesBetweenTaps);
        Assert.Null(GameService.Instance.PopupManager.GetTopPopup());
        Assert.Null(GameService.Instance.GamePopupManager.GetTopPopup());
    }

    [Fact]
    public void Data_leads_only_to_places_with_a_name()
    {
        (string ShortCut, PageId Leads)[] cases =
        [
            ("HeroList", PageId.Heroes),
            (" InventoryCategoryBoost ", PageId.Inventory),
            ("InventoryUse9200401", PageId.Inventory),
            ("InventoryUse", PageId.Campaign),              // says not what to use
            ("ExpeditionLobby", PageId.Campaign),           // not for newcomers
            ("inventorycategoryall", PageId.Campaign),
            ("OnSelectHeroes", PageId.Campaign),            // a method, but no place that data may name
        ];
        using var game = new PlayedGame(usesLine: false);
        game.Open();
        game.Player.BecomePlayer("Juno");
        var lobby = GameService.Instance.SceneController.LobbyScene!;
        foreach (var (shortCut, leads) in cases)
        {
            lobby.InvokeShortCut(shortCut, null);
            game.Player.Until(() => Page() == leads);
            game.Player.Pass(30);
            Assert.Equal((shortCut, leads), (shortCut, Page()));
            GameService.Instance.PopupManager.CloseAll();
            lobby.OnSelectCampaign(false);
        }

        Assert.Empty(game.Errors);

        static PageId Page() => GameService.Instance.PageManager.CurrentPage!.GetId();
    }

    private static void Back(Player player)
    {
        player.Until(static () => !TouchBlock.Reasons.Any() && Player.CloseWhatCame());
        Press(player);
    }

    private static void Press(Player player)
    {
        InputFeed.KeyDown(Key.Back);
        player.Pass(1);
        InputFeed.KeyUp(Key.Back);
        player.Pass(1);
    }
}
