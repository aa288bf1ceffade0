using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.BlockProcess;

public sealed class ShuffleTest
{
    [Fact]
    public void Plain_blocks_of_the_area_move_until_it_is_playable()
    {
        // Only two colours, so that most arrangements hold a ready match.
        var game = new RulesOnBoard("R R R G B / G wR G R- B / G G M R B / R G G R Y");
        Assert.True(game.Rules.ShuffleWithFailMsg(0, 4, 0, 4, true));
        Assert.Empty(game.Messages<QVMsgNotFoundMatchPossible>());
        Assert.False(game.Finder.IsExistMatch(0, 4, 0, 4));
        Assert.True(game.Finder.IsExistMatchDepthFindAll(0, 4, 0, 4));
        Assert.Equal(
            ["wR", "R-", "M", "B", "B", "B", "Y"],
            new[] { game[1, 1], game[3, 1], game[2, 2], game[4, 0], game[4, 1], game[4, 2], game[4, 3] }.Select(BoardText.Write));
    }

    [Theory]
    [InlineData("R G wB / M M M / wG wB wR", false)]          // two blocks cannot be shuffled
    [InlineData("R G B / M M M / wG wB wR", true)]            // three can, in vain
    public void A_hopeless_board_is_reported_once(string board, bool isShuffled)
    {
        var game = new RulesOnBoard(board);
        Assert.Equal(isShuffled, game.Rules.ShuffleWithFailMsg(0, 3, 0, 3, false));
        Assert.Equal(20000, Assert.Single(game.Messages<QVMsgNotFoundMatchPossible>()).SuffleLoopCount);
        if (!isShuffled) Assert.Equal(RulesOnBoard.NewRandom().GetRandomValue(), game.Random.GetRandomValue());
    }
}
