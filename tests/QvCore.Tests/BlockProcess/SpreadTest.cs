using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace QvCore.Tests.BlockProcess;

public sealed class SpreadTest
{
    [Theory]
    [InlineData("x x x / x wR x / x G x", "x x x / x wR x / x wG x")]
    [InlineData("x . M / x wR wG / x x x", "x . M / x wR wG / x x x")]       // nothing free beside it
    public void A_thick_web_grows_into_a_free_neighbour(string board, string expected)
    {
        var game = new RulesOnBoard(board);
        foreach (QV3MBlock block in game.Board.BlockList) block.SetPropCurrHP(1);
        Assert.False(game.Rules.Process_SpiderWeb());                          // a thin web thickens first
        Assert.Equal(2, game[1, 1].PropCurrHP);

        game.Info.SetSpiderPropDamaged();
        Assert.False(game.Rules.Process_SpiderWeb());
        game.Info.ResetSpiderPropDamage();
        Assert.Equal(board != expected, game.Rules.Process_SpiderWeb());
        game.AssertBoard(expected);
    }

    [Theory]
    [InlineData("x wG x / M M B / x x x", "x wG x / M M M / x x x")]
    [InlineData("x wG x / M M M / x . x", "x wG x / M M M / x . x")]
    public void A_swamp_grows_into_a_free_neighbour(string board, string expected)
    {
        var game = new RulesOnBoard(board);
        game.Info.SetSwampDamaged();
        Assert.False(game.Rules.ProcessSwamp());
        game.Info.ResetSwampDamage();
        Assert.Equal(board != expected, game.Rules.ProcessSwamp());
        game.AssertBoard(expected);
    }

    [Fact]
    public void With_four_free_neighbours_it_grows_up_and_sideways_only()
    {
        var game = new RulesOnBoard("x R x / R M R / x R x");
        int[] grown = new int[9];
        for (int i = 0; i < 100; i++)
        {
            game.Rules.ProcessSwamp();
            for (int cell = 0; cell < 9; cell++)
            {
                QV3MBlock block = game.Board.GetBlockAt(cell)!;
                if (cell == 4 || block.GetBlockTypeExt() != BlockTypeExt.Swamp) continue;
                grown[cell]++;
                block.SetBlockInfo(BlockType.Red, BlockTypeExt.Normal, BlockCoveredType.None, 1, 0);
            }
        }
        Assert.Equal(100, grown.Sum());
        Assert.All([grown[1], grown[3], grown[5]], count => Assert.InRange(count, 10, 80));
    }

    [Fact]
    public void Webs_are_laid_on_free_blocks_as_far_as_there_are_any()
    {
        var game = new RulesOnBoard("R M wG . x B");
        game.Rules.Install_SpiderWebs_Random(3);
        game.AssertBoard("wR M wG . x wB");
    }
}
