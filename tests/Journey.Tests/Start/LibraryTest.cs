using Game.Shell;
using Game.Stories;
using QvEngine;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>Stories are told again in the library, by the same view as the first time.</summary>
public sealed class LibraryTest
{
    [Fact]
    public void A_story_is_read_again_line_by_line_and_the_back_key_leads_home()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        GameService.Instance.SceneController.LobbyScene!.Territory.OnSelectLibrary();
        game.Player.Tap("_btnStory");
        game.Player.Tap("StoryReplayGroupListItem#2");
        game.Player.Until(static () => PlayedGame.Sees("Read Again"));
        game.Player.Tap("_btnReplay");
        game.Player.Until(static () => PlayedGame.Sees("Win stage 1-2"));

        // Another kind of stories closes the book, and so does its key.
        game.Player.Tap("StoryReplayCategoryListItem#2");
        game.Player.Until(static () => !PlayedGame.Sees("Read Again"));
        game.Player.Tap("StoryReplayCategoryListItem#1");
        game.Player.Tap("StoryReplayGroupListItem#2");
        game.Player.Tap("_btnClose");
        game.Player.Tap("StoryReplayGroupListItem#1");
        game.Player.Tap("StoryReplayBookMarkListItem#3");
        game.Player.Tap("_btnReplay");
        game.Player.Until(static () => PlayedGame.Sees("Juno! A fine name"));
        var box = Scenes.Find<StoryTalkBox>()!;
        Assert.True(box.IsTextWriting);
        game.Player.Tap("Story");
        Assert.False(box.IsTextWriting);
        game.Player.Tap("Story");
        game.Player.Until(static () => PlayedGame.Sees("Those lights are glims"));

        // The back key belongs to the story, and to the book after it.
        Press(game.Player);
        game.Player.SkipStory();
        game.Player.Until(static () => PlayedGame.Sees("Read Again"));
        Press(game.Player);
        game.Player.Until(static () => PlayedGame.Sees("Clover Meadow"));
        Assert.Empty(game.Errors);
    }

    private static void Press(Player player)
    {
        InputFeed.KeyDown(Key.Back);
        player.Pass(1);
        InputFeed.KeyUp(Key.Back);
        player.Pass(5);
    }
}
