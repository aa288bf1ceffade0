using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.BlockProcess;

public sealed class ShuffleTest
{
    // No move, and a ready match; only the four left columns are shuffled.
    private const string StuckBoard = "R G R G B / G wR G R- B / R G M G B / G R G R Y";

    [Fact]
    public void Plain_blocks_of_the_area_move_until_the_board_is_playable()
    {
        var game = new RulesOnBoard(StuckBoard);
        Assert.True(game.Rules.ShuffleWithFailMsg(0, 4, 0, 4, true));
        Assert.Empty(game.Messages<QVMsgNotFoundMatchPossible>());
        Assert.False(game.Rules.IsNotFoundMatchPossible);
        Assert.Equal(new(1, 1), game[1, 1].GetCoord());
        Assert.Equal(
            ["wR", "R-", "M", "B", "B", "B", "Y"],
            new[] { (1, 1), (3, 1), (2, 2), (4, 0), (4, 1), (4, 2), (4, 3) }.Select(cell => BoardText.Write(game[cell.Item1, cell.Item2])));
        Assert.True(game.Rules.IsExistMatchDepthFindAll());
    }

    [Theory]
    [InlineData("R G wB / M M M / wG wB wR", false)]          // two blocks cannot be shuffled
    [InlineData("R G B / M M M / wG wB wR", true)]            // three can, in vain
    public void A_hopeless_board_is_reported_once(string board, bool isShuffled)
    {
        var game = new RulesOnBoard(board);
        Assert.Equal(isShuffled, game.Rules.ShuffleWithFailMsg(0, 3, 0, 3, false));
        Assert.Equal(20000, Assert.Single(game.Messages<QVMsgNotFoundMatchPossible>()).SuffleLoopCount);
        Assert.True(game.Rules.IsNotFoundMatchPossible);
        if (!isShuffled) Assert.Equal(RulesOnBoard.NewRandom().GetRandomValue(), game.Random.GetRandomValue());
    }
}
