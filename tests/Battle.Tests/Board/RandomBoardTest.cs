namespace Battle.Tests.Board;

public class RandomBoardTest
{
    /// <summary>For a longer run, name the number of games in the variable BOARD_GAMES.</summary>
    [Fact]
    public void The_screen_follows_the_rules_through_thousands_of_random_moves()
    {
        int games = int.TryParse(Environment.GetEnvironmentVariable("BOARD_GAMES"), out int asked) ? asked : 100;
        using var rig = new BoardRig();
        int moves = 0;
        for (int seed = 0; seed < games; seed++)
        {
            var game = new RandomGame(rig, seed);
            Assert.Null(game.Play());
            moves += game.MovesPlayed;
        }

        Assert.InRange(moves, games * 20, int.MaxValue);
    }
}
