using Game.Lobby.Menus;
using Game.Shell;
using QvEngine.Widgets;
using Showings;

namespace Journey.Tests.Start;

/// <summary>Every lesson of the town, followed with a finger: whatever a script points at is there.</summary>
public sealed class TownLessonTest
{
    [Fact]
    public void Lessons_lead_to_their_end()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        foreach (int stage in (int[])[2, 4, 5, 7, 8, 10, 11, 13, 14, 16, 17, 20, 21, 23, 24, 26, 27, 29, 30, 33, 43])
        {
            var winning = TownStage.WinStages(stage);
            game.Player.Until(() => winning.IsCompletedSuccessfully);
            GameService.Instance.Restart();
            game.Player.Tap("Tap to begin");
            game.Player.FollowLesson();

            // The player is free again, wherever the lesson has led.
            if (GameService.Instance.PageManager.CurrentPage!.GameObject.GetInChildren<LobbyRightMenu>() is { } menu)
                Assert.True(menu.GameObject.GetInChildren<Button>()!.Interactable);
        }

        Assert.Empty(game.Errors);
    }
}
