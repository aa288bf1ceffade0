/*
 * Gives the rules a board as text, lets them resolve matches after a swap or in a cascade, and
 * compares the board that is left, the number of matched blocks and the combo. The cells are not
 * refilled, so the expected text shows the gaps and the new special blocks directly. The two paths
 * count combos differently: a lone match adds none after a swap, but one in a cascade.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.BlockProcess;

public sealed class MatchTest
{
    // The boards stand as the swap of the two left upper cells has left them.
    [Theory]
    [InlineData("R R R / Y P B", ". . . / Y P B", 3, 0)]
    [InlineData("R R R R / Y P B G", "R| . . . / Y P B G", 4, 0)]                    // the moved block carries the special one
    [InlineData("R Y / R P / R B / R G", "R- Y / . P / . B / . G", 4, 0)]
    [InlineData("R R / R R", "Ro . / . .", 4, 0)]
    [InlineData("D D D D / Y P B G", ". . . . / Y P B G", 4, 0)]                     // gold makes no special block
    [InlineData("R wR R / Y P B", ". R . / Y P B", 3, 0)]                            // the match only breaks the web
    [InlineData("R R| R / Y P B / G Y P", ". . . / Y . B / G . P", 3, 0)]            // a matched special fires
    [InlineData("R R R / G G G", ". . . / . . .", 6, 1)]
    [InlineData("R R R R / G G G G", "R| . . . / G| . . .", 8, 3)]                   // the combo rises for each smaller shape, too
    [InlineData("R R R R R / G G G G G", "R* . . . . / G* . . . .", 10, 7)]
    [InlineData("R G R / Y P B", "R G R / Y P B", 0, 0)]
    public void A_swap_resolves_its_matches(string board, string expected, int matchedCount, int combo)
    {
        var game = new RulesOnBoard(board);
        // The swapped cells lie one above the other in the first column, and the board already
        // shows them exchanged.
        Assert.Equal(matchedCount > 0, game.Rules.ProcessMatchSwapBlock(new(0, 0), new(0, 1), out int count));
        Assert.Equal(matchedCount, count);
        Assert.Equal(combo, game.Info.MatchComboCount);
        // The combo rises in single steps, with one message for each.
        Assert.Equal(combo, game.Messages<QVMsgComboIncrease>().Count);
        game.AssertBoard(expected);
    }

    [Theory]
    [InlineData("R R R Y B / Y P Y P Y / B B B G G", ". . . Y B / Y P Y P Y / . . . G G", 6, 2)]
    [InlineData("R R R Y / R P Y P / R Y B G", "R* . . Y / . P Y P / . Y B G", 5, 1)] // one large shape, not two small ones
    [InlineData("R G R / Y P B", "R G R / Y P B", 0, 0)]
    public void A_cascade_resolves_all_matches_of_the_board(string board, string expected, int matchedCount, int combo)
    {
        var game = new RulesOnBoard(board);
        // This has to be asked before the matches are processed, which empties the cells it looks
        // at.
        Assert.Equal(matchedCount > 0, game.Rules.IsExistMatchedBlockInBoard());
        Assert.Equal(matchedCount > 0, game.Rules.ProcessMatchBlock(out int count));
        Assert.Equal(matchedCount, count);
        Assert.Equal(combo, game.Info.MatchComboCount);
        // The blocks of one shape share an id, so the number of different ids is the number of
        // shapes.
        Assert.Equal(combo, game.Destroyed.Select(info => info.MatchedId).Distinct().Count());
        game.AssertBoard(expected);
    }

    [Fact]
    public void Neighbours_feel_every_matched_block_beside_them()
    {
        var game = new RulesOnBoard("R R R / R O Y / R P B");
        game[1, 1].InitHPInfo(5);
        QV3MBlock cannon = game.Place(2, 1, BlockTypeExt.RotatingCanon, 0);
        game.Rules.ProcessMatchBlock(out _);
        // The block touches two matched cells, the one above and the one to its left, so it drops
        // from 5 to 3; the diagonal ones do not count. The cannon touches one and goes from 0 to
        // 1.
        Assert.Equal(3, game[1, 1].CurrHp);
        Assert.Equal(1, cannon.GimmickCurrValue02);
    }
}
