using Game.Lobby;
using Game.Shell;
using Play.Tests.Start;
using QvEngine.Input;

namespace Play.Tests.Lobby;

/// <summary>The town, from a player's first look at it.</summary>
public sealed class TownTest
{
    [Fact]
    public void Every_door_answers_and_the_back_key_leads_to_the_road_and_out()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");

        var lobby = GameService.Instance.SceneController.LobbyScene!;
        Assert.Equal(LobbyBottomContentType.Campaign, lobby.LobbySceneView.CurBottomContentType);
        game.Player.Tap("Town");
        game.Player.Until(static () => PlayedGame.Sees("1-3"));
        lobby.OnSelectTerritory(true, null);
        game.Player.Tap("Library");
        game.Player.Until(static () => PlayedGame.Sees("Opening soon"));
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
        Assert.Empty(game.Errors);
    }

    private static void Back(Player player)
    {
        player.Until(static () => !TouchBlock.Reasons.Any());
        InputFeed.KeyDown(Key.Back);
        player.Pass(1);
        InputFeed.KeyUp(Key.Back);
        player.Pass(1);
    }
}
