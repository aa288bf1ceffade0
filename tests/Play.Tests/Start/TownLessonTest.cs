using Game.Shell;
using Showings;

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
        foreach (int stage in (int[])[2, 3, 4, 6, 7, 8, 9, 11, 12, 13, 15, 16, 17, 18, 19, 20, 21, 23, 24, 27, 30])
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
