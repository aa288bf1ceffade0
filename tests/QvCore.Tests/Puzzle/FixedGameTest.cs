using QvCore.Puzzle.Ingame.IngameData;

namespace QvCore.Tests.Puzzle;

/// <summary>
/// What some games came to when they were last looked at. A change of the rules that no other test sees shows here. When one is meant,
/// the new numbers take the place of the old ones; logs of players who played by the old rules are then refused.
/// </summary>
public sealed class FixedGameTest
{
    [Theory]
    [InlineData(1, 12815423082180124419)]
    [InlineData(2, 11915715873138393685)]
    [InlineData(3, 7118633925446070036)]
    [InlineData(4, 2837107098113703376)]
    [InlineData(5, 169966091050552794)]
    [InlineData(6, 9246960968832585833)]
    public void A_game_is_what_it_always_was(int seed, ulong expected)
    {
        var digest = new GameDigest();
        var puzzle = new PuzzlePlayer { Received = digest.Add };

        // Three plain boards, and three with everything that a stage can hold.
        QvPuzzleSettingData stage = seed <= 3 ? QvPuzzleDataFactory.GenerateIngameData(7, 5) : RandomStage.Create(new System.Random(seed));
        puzzle.SettingIngame(stage, (uint)seed);
        for (int turn = 0; turn < 20 && !puzzle.IsLost; turn++)
        {
            puzzle.PlayTurn();
            digest.Add(puzzle.Board, turn);
        }

        Assert.Equal(expected, digest.Value);
    }
}
