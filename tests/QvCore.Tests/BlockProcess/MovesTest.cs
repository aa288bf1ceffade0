/*
 * Checks how the rules look for possible moves, for the hints shown to the player and for
 * automatic matching. The searches keep state between calls: hints advance by one move, and chosen
 * blocks stay marked until they are cleared.
 */
using QvCore.Puzzle.Common;


namespace QvCore.Tests.BlockProcess;

public sealed class MovesTest
{
    [Fact]
    public void Hints_walk_through_the_moves_and_begin_with_the_second()
    {
        var game = new RulesOnBoard("R R B R / G P Y- P / Y G P B| / P Y G B*");
        int moveCount = game.Rules.GetMatchInfoListForAutoplay().Count;
        // One call more than there are moves, so the last hint must come round to the first again.
        for (int i = 0; i <= moveCount; i++) game.Rules.ProcessPossibleMatchFindAll(0, 4, 0, 4);
        Assert.Equal(moveCount, game.Shown.Hints.Distinct().Count());
        Assert.Equal(game.Shown.Hints[0], game.Shown.Hints[moveCount]);
    }

    [Theory]
    [InlineData("R- G B / P Y R / B R G", 1)]                 // a tap on the stripe
    [InlineData("R G B / P Y R / B R G", 0)]
    public void A_tap_is_a_move(string board, int hintCount)
    {
        var game = new RulesOnBoard(board);
        game.Rules.ProcessPossibleMatchFindAll(0, 3, 0, 3);
        Assert.Equal(hintCount, game.Shown.Hints.Count);
        // A tap has the same source and destination and no further cells. With no hints this check
        // passes by itself, so the count above is needed.
        Assert.All(game.Shown.Hints, hint => Assert.Equal((new(0, 0), new(0, 0), 0, true), hint));
        Assert.Equal(hintCount > 0, game.Rules.IsExistMatchDepthFindAll());
    }

    [Fact]
    public void Automatic_matches_share_no_block_and_the_largest_comes_first()
    {
        // Four reds in the first row, and three purples in the fourth column.
        var game = new RulesOnBoard("R R P R Y / G Y R P G / P G Y B P / B B G P B / Y P P G Y");
        // The red at (2,1) moves up to complete the row of four, and the purple at (4,2) moves
        // left to complete the column.
        Assert.Equal([(new(2, 1), new(2, 0)), (new(4, 2), new(3, 2))], Choose());
        Assert.Empty(Choose());                                  // the chosen blocks stay marked until the skill is over
        game.Board.ClearIgnoreMatchBlockAll();
        // The same two moves are found again, so it was the marks that emptied the second search,
        // not a change of the board.
        Assert.Equal(2, Choose().Count);

        List<(QVCoordinate, QVCoordinate)> Choose() =>
            game.Rules.GetMatchInfoListForAutoMatching(5).Select(move => (move.SrcCoord, move.DestCoord)).ToList();
    }
}
