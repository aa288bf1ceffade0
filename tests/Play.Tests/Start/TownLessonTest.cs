using Game.Shell;
using Game.Showings;

namespace Play.Tests.Start;

/// <summary>Every lesson of the town, followed with a finger: whatever a script points at is there.</summary>
public sealed class TownLessonTest
{
    [Fact]
    public void Lessons_lead_to_their_end()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        foreach (int stage in (int[])[2, 3, 4, 8, 11, 16, 17, 19, 20])
        {
            var winning = TownStage.WinStages(stage);
            game.Player.Until(() => winning.IsCompletedSuccessfully);
            GameService.Instance.Restart();
            game.Player.Tap("Tap to begin");
            game.Player.FollowLesson();
        }

        Assert.Empty(game.Errors);
    }
}
